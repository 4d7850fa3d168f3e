import type { Ref } from 'react'
import type { TextInputProps as NativeProps } from 'react-native'
import { TextInput as NativeInput } from 'react-native'
import { typing } from './typing'

export type TextInputHandle = NativeInput

export type TextInputProps = NativeProps & { ref?: Ref<TextInputHandle> }

export const TextInput = ({ onChange, ...rest }: TextInputProps) => (
  <NativeInput {...rest} onChange={typing.heardBy(onChange)} />
)
