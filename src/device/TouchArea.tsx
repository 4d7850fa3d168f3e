import { useEffect } from 'react'
import type { ViewProps } from 'react-native'
import { View } from 'react-native'
import { typing } from './typing'

export type TouchAreaProps = ViewProps & {
  /** Hears of each touch and key press before anything inside. When it answers true, a touch does nothing else. */
  onActivity: () => boolean
}

export const TouchArea = ({ onActivity, ...rest }: TouchAreaProps) => {
  useEffect(() => typing.listen(onActivity), [onActivity])
  return <View {...rest} onStartShouldSetResponderCapture={onActivity} />
}
