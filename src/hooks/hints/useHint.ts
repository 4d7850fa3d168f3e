import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { scenes } from '@/device'
import { TourService } from '@/services'
import { getFeature, isHintDue, isShownHint } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppLock } from '../lock/useAppLock'
import { useHintIO } from './useHintIO'

interface HintOptions {
  /** The name under which the platform notes that it was seen. */
  hintKey: 'dashboard' | 'edit_weights'
  /** The id of the item whose tip comes first. */
  itemId: string
  canShow?: boolean
  /** Brings that item into view. */
  onStart?: () => void
}

/** Milliseconds in which the client takes in the screen. */
const startDelay = 600

/** Shows a tip that a client sees only once. It waits for the lock to go, and ends when its screen is left. */
export const useHint = ({ hintKey, itemId, canShow = true, onStart }: HintOptions) => {
  const isEnabled = useAppSelector((state) => getFeature(state, 'mobile-tooltips'))
  const isHintShown = useAppSelector((state) => isShownHint(state, hintKey))
  const isUnseen = useAppSelector((state) => isHintDue(state, hintKey))
  const { isAppLockVisible } = useAppLock()
  const { updateHintIO } = useHintIO()
  const isWanted = useIsFocused() && canShow
  const [tipId, setTipId] = useState<string>()
  // Whether the tips have started during this visit. If the platform couldn't note that, they come again at the next
  // visit, but not before.
  const [hasStarted, setHasStarted] = useState(false)
  if (!isWanted && (hasStarted || tipId)) {
    setHasStarted(false)
    setTipId(undefined)
  }

  const start = useEffectEvent(() => {
    onStart?.()
    setHasStarted(true)
    setTipId(itemId)
    // The client may just be pressing what the tip covers.
    scenes.change(true)
    updateHintIO({ key: hintKey, is_viewed: true })
  })
  const isDue = isEnabled && isWanted && isUnseen && !hasStarted && !isAppLockVisible
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => start(), startDelay)
    return () => clearTimeout(timer)
  }, [isDue])

  const isVisibleHint = tipId !== undefined
  useEffect(() => (isVisibleHint ? TourService.begin() : undefined), [isVisibleHint])
  useEffect(() => {
    if (tipId === undefined || isAppLockVisible) return
    TourService.showTip(tipId)
    return TourService.closeTip
  }, [tipId, isAppLockVisible])

  return { isHintShown, isVisibleHint, show: (id: string) => setTipId(id), close: () => setTipId(undefined) }
}
