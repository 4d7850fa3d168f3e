import { useEffect } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { View } from 'react-native'
import { activity } from './activity'
import { scenes } from './scenes'

export type TouchAreaProps = ViewProps & {
  /** Hears of each press and key before anything inside. When it answers true, a press does nothing else. */
  onActivity: () => boolean
}

export const TouchArea = ({ onActivity, ...rest }: TouchAreaProps) => {
  useEffect(() => activity.listen(onActivity), [onActivity])
  // On Android, screen readers, switches and keyboards press by a click without a touch; on iOS they send a touch.
  // React Native's types lack `onClickCapture`.
  const clicks = {
    onClickCapture: (event: GestureResponderEvent) => {
      if (onActivity()) event.stopPropagation()
    },
  }
  const handleTouch = ({ nativeEvent: { pageX: x, pageY: y, timestamp } }: GestureResponderEvent) =>
    onActivity() || scenes.ignores({ x, y }, timestamp)
  return <View {...rest} {...clicks} onStartShouldSetResponderCapture={handleTouch} />
}
