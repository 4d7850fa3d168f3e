import { useEffect, useEffectEvent, useState } from 'react'
import { getDashboardTour, useAppSelector, useHint } from '@/hooks'
import { isKnown } from '@/store'
import { useAnchorProvider } from '@/ui'

/** Milliseconds in which the next row glides into view. */
const scrollTime = 300

/** Leads from tip to tip. */
export const useDashboardHints = () => {
  // What the client may open decides which tips there are, and they are shown only once.
  const steps = useAppSelector((state) =>
    isKnown(state, ['client', 'contacts']) ? getDashboardTour(state) : undefined,
  )
  const { scrollToAnchor } = useAnchorProvider('dashboard')
  const [index, setIndex] = useState(0)
  const itemId = steps?.[index]?.itemId ?? ''
  const { isVisibleHint, show, close } = useHint({
    hintKey: 'dashboard',
    itemId,
    canShow: itemId !== '',
    onStart: () => scrollToAnchor({ name: itemId, animated: false }),
  })
  if (!isVisibleHint && index > 0) setIndex(0)

  const moveTo = useEffectEvent((name: string) => {
    scrollToAnchor({ name })
    return setTimeout(() => show(name), scrollTime)
  })
  useEffect(() => {
    if (index === 0) return
    const timer = moveTo(itemId)
    return () => clearTimeout(timer)
  }, [index, itemId])

  return {
    getHintContent: (id: string) => steps?.find((step) => step.itemId === id)?.text ?? '',
    nextHint: () => (steps?.[index + 1] ? setIndex(index + 1) : close()),
  }
}
