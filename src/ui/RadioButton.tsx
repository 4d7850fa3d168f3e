import { iconStyles } from '@/theme'
import { Picture } from './Picture'
import type { SelectionProps } from './selectionState'
import { getSelectionState } from './selectionState'

/** Draws only: the row around it takes the press. */
export const RadioButton = (props: SelectionProps) => (
  <Picture
    source={`components.radioButton.${getSelectionState(props)}`}
    contentFit="contain"
    style={iconStyles.size24}
  />
)
