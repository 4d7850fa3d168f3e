import type { ReactNode } from 'react'
import { useDeferredValue, useEffect, useState } from 'react'

type DeferredProps = {
  /** The content is in sight after all, and can't wait. */
  isNeeded?: boolean
  children?: ReactNode
}

/**
 * In milliseconds, as long as a screen slides in. Without a limit, each answer that arrives would make the deferred
 * drawing begin anew.
 */
const longestWait = 300

/** For content that is out of sight when a screen opens: it is drawn after the rest, and a press comes before it. */
export const Deferred = ({ isNeeded = false, children }: DeferredProps) => {
  const [isOverdue, setOverdue] = useState(false)
  const isDrawn = useDeferredValue(true, isNeeded) || isNeeded || isOverdue
  useEffect(() => {
    if (isDrawn) return
    const timer = setTimeout(() => setOverdue(true), longestWait)
    return () => clearTimeout(timer)
  }, [isDrawn])
  return isDrawn ? children : null
}
