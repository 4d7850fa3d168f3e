/*
 * Draws one option of a choice as a list row whose mark, role and state follow from the same
 * `type` and `checked`.
 */
import type { ListItemProps } from '../../components/listItem/ListItem'
import { ListItem } from '../../components/listItem/ListItem'
import { Checkbox } from '../../ui/Checkbox'
import { RadioButton } from '../../ui/RadioButton'

type OptionRowProps = Omit<ListItemProps, 'rightPart'> & { type?: 'radio' | 'checkbox'; checked: boolean }

/** A row with the mark that tells whether it is chosen. */
export const OptionRow = ({ type = 'radio', checked, disabled, ...rest }: OptionRowProps) => {
  const Mark = type === 'radio' ? RadioButton : Checkbox
  // `rest` comes after the role and state, so a caller can replace those, but never the mark.
  return (
    <ListItem
      accessibilityRole={type}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      {...rest}
      rightPart={<Mark checked={checked} disabled={disabled} />}
    />
  )
}
