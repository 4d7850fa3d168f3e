import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import type { TextInputProps } from './TextInput'
import { usePhoneInput } from './usePhoneInput'

/** A text input that its bottom sheet keeps above the keyboard. */
export const SheetTextInput = (props: TextInputProps) => (
  <BottomSheetTextInput {...(usePhoneInput(props) as ComponentProps<typeof BottomSheetTextInput>)} />
)
