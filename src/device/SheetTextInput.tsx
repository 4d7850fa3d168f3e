import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import type { TextInputProps } from './TextInput'

/** A text input that its bottom sheet keeps above the keyboard. */
export const SheetTextInput = (props: TextInputProps) => (
  <BottomSheetTextInput {...(props as ComponentProps<typeof BottomSheetTextInput>)} />
)
