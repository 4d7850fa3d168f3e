import type { ReactNode } from 'react'
import { useDeferredValue, useEffect, useState } from 'react'

type DeferredProps = {
  /** The content is in sight after all, and can't wait. */
  isNeeded?: boolean
  children?: ReactNode
}

/** Milliseconds in which a screen slides in. Each answer that it gets would make the drawing begin anew. */
const longestWait = 300

/** What is out of sight when a screen opens. It is drawn once the rest shows, and gives way to a press meanwhile. */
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
