import type { Ref } from 'react'
import type { TextInputProps as NativeProps } from 'react-native'
import { TextInput as NativeInput } from 'react-native'
import { usePhoneInput } from './usePhoneInput'

export type TextInputHandle = NativeInput

export type TextInputProps = NativeProps & { ref?: Ref<TextInputHandle> }

export const TextInput = (props: TextInputProps) => <NativeInput {...usePhoneInput(props)} />
