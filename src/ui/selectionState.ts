export type SelectionProps = {
  disabled?: boolean
  checked?: boolean
  pressed?: boolean
  isError?: boolean
}

/** The picture that a check box and a radio button show. */
export const getSelectionState = ({ disabled, checked, pressed, isError }: SelectionProps) => {
  if (disabled) return checked ? 'activeDisabled' : 'defaultDisabled'
  if (isError) return 'error'
  if (checked) return 'active'
  return pressed ? 'pressed' : 'default'
}
