import type { ViewProps } from 'react-native'
import { View } from 'react-native'
import { iconStyles } from '@/theme'
import { Picture } from './Picture'
import type { SelectionProps } from './selectionState'
import { getSelectionState } from './selectionState'

/** Draws only: the row around it takes the press. */
export const Checkbox = ({
  disabled,
  checked,
  pressed,
  isError,
  style,
  ...rest
}: SelectionProps & ViewProps) => (
  <View {...rest} style={[iconStyles.size24, style]}>
    <Picture
      source={`components.checkbox.${getSelectionState({ disabled, checked, pressed, isError })}`}
      contentFit="contain"
      style={iconStyles.size24}
    />
  </View>
)
