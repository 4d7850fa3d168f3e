import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import type { TextInputProps } from './TextInput'
import { typing } from './typing'

/** A text input that its bottom sheet keeps above the keyboard. */
export const SheetTextInput = ({ onChange, ...rest }: TextInputProps) => (
  <BottomSheetTextInput
    {...(rest as ComponentProps<typeof BottomSheetTextInput>)}
    onChange={typing.heardBy(onChange)}
  />
)
