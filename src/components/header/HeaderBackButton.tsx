/*
 * Draws the arrow of a `Header` as a pressable picture with a spoken label. `Header` passes the
 * colour and the handler, which records the press and then goes back or calls the owner.
 */
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import { iconStyle, useHeaderStyles } from './useHeaderStyles'

export const HeaderBackButton = ({ color, onPress }: { color: string; onPress: () => void }) => {
  const { base } = useHeaderStyles()
  return (
    <Touchable accessibilityLabel="Go back" onPress={onPress} style={base.backButton} testID="back-button">
      <Picture
        source="navigation.header.backButton"
        contentFit="contain"
        tintColor={color}
        style={iconStyle.backIcon}
      />
    </Touchable>
  )
}
