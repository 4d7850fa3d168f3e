import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { activity } from './activity'
import type { TextInputProps } from './TextInput'

/** A text input that its bottom sheet keeps above the keyboard. */
export const SheetTextInput = ({ onChange, onSubmitEditing, ...rest }: TextInputProps) => (
  <BottomSheetTextInput
    {...(rest as ComponentProps<typeof BottomSheetTextInput>)}
    onChange={activity.heardBy(onChange)}
    onSubmitEditing={activity.guard(onSubmitEditing)}
  />
)
