/*
 * Draws a pressable text for either side of a `Header` and uses the same text as its spoken label.
 * `Header` chooses the colour, handler and test ID.
 */
import { Typography } from '@/theme'
import { Touchable } from '../../ui/Touchable'
import { useHeaderStyles } from './useHeaderStyles'

/**
 * `onPress` is optional because `Header` passes its own optional handlers on unchecked.
 */
type HeaderTextButtonProps = { title: string; color: string; onPress?: () => void; testID: string }

/** A text at the end of a header: "Cancel", "Close", "Skip". */
export const HeaderTextButton = ({ title, color, onPress, testID }: HeaderTextButtonProps) => {
  const { base } = useHeaderStyles()
  return (
    <Touchable accessibilityLabel={title} onPress={onPress} style={base.textButton} testID={testID}>
      <Typography lineHeight="small" style={{ color }}>
        {title}
      </Typography>
    </Touchable>
  )
}
