import { useEffect, useState } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { View } from 'react-native'
import { activity } from './activity'
import { createHurryCheck } from './scenes'

export type TouchAreaProps = ViewProps & {
  /** Hears of each press and key before anything inside. When it answers true, a press does nothing else. */
  onActivity: () => boolean
}

export const TouchArea = ({ onActivity, ...rest }: TouchAreaProps) => {
  const [isHurried] = useState(createHurryCheck)
  useEffect(() => activity.listen(onActivity), [onActivity])
  // Android's screen reader, switches and keyboards press by a click, without a touch; that of iOS sends a touch.
  // The types don't know the event.
  const clicks = {
    onClickCapture: (event: GestureResponderEvent) => {
      if (onActivity()) event.stopPropagation()
    },
  }
  const handleTouch = ({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) =>
    onActivity() || isHurried(pageX, pageY, timestamp)
  return <View {...rest} {...clicks} onStartShouldSetResponderCapture={handleTouch} />
}
