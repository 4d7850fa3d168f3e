import type { Ref } from 'react'
import type { TextInputProps as NativeProps } from 'react-native'
import { TextInput as NativeInput } from 'react-native'
import { activity } from './activity'

export type TextInputHandle = NativeInput

export type TextInputProps = NativeProps & { ref?: Ref<TextInputHandle> }

export const TextInput = ({ onChange, onSubmitEditing, ...rest }: TextInputProps) => (
  <NativeInput
    {...rest}
    onChange={activity.heardBy(onChange)}
    onSubmitEditing={activity.guard(onSubmitEditing)}
  />
)
