import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Platform, Pressable } from 'react-native'
import { tapSlop } from './useStoryAnimations'

interface TapZoneProps {
  label: string
  /** The zone's share of the width, as a flex value. */
  share: number
  onTap: () => void
  onHold: (isHeld: boolean) => void
}

/**
 * By default a browser reports a touch 50 ms late, and not at all if the pager still moves. A drag would then have no
 * start.
 */
const atOnce = Platform.OS === 'web' && { delayPressIn: 0 }

/** An unseen part of a step. A finger on it holds the story; only a tap moves it on. */
export const TapZone = ({ label, share, onTap, onHold }: TapZoneProps) => {
  const start = useRef<{ pageX: number; pageY: number }>(undefined)

  const handlePressIn = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    start.current = { pageX, pageY }
    onHold(true)
  }
  // In a browser a drag ends with a click too.
  const handlePress = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const from = start.current
    start.current = undefined
    const isDrag = from && Math.hypot(pageX - from.pageX, pageY - from.pageY) > tapSlop
    if (!isDrag) onTap()
  }

  return (
    <Pressable
      role="button"
      aria-label={label}
      {...atOnce}
      onPressIn={handlePressIn}
      onPressOut={() => onHold(false)}
      // With a handler of its own, a long press ends without a press.
      onLongPress={() => {}}
      onPress={handlePress}
      style={{ flex: share }}
    />
  )
}
