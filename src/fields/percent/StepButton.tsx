/*
 * Draws one of the two buttons beside a percentage and reports each press, leaving the new number
 * and its bounds to the owner.
 */
import { StyleSheet } from 'react-native'
import { Metrics, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { keepFocus } from '../../ui/keepFocus'
import { Touchable } from '../../ui/Touchable'

type StepButtonProps = { icon: 'minus' | 'plus'; disabled: boolean; onStep: () => void; testID: string }

const { grid } = Metrics

/**
 * As high as its row, so that the button grows with the box when large letters make that higher.
 */
const styles = StyleSheet.create({
  button: { width: grid * 6, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
})

export const StepButton = ({ icon, disabled, onStep, testID }: StepButtonProps) => {
  const { colors } = useTheme().theme
  const isMinus = icon === 'minus'
  // The touch area reaches 16 outwards but only 8 towards the number, whose own area also extends
  // to that side.
  return (
    <Touchable
      {...keepFocus}
      accessibilityLabel={isMinus ? 'Decrease' : 'Increase'}
      android_ripple={{ color: colors.border, borderless: true }}
      disabled={disabled}
      hitSlop={{ top: 16, bottom: 16, left: isMinus ? 16 : 8, right: isMinus ? 8 : 16 }}
      onPress={onStep}
      style={styles.button}
      testID={testID}
    >
      <Icon
        size={16}
        source={icon}
        tintColor={disabled ? colors.contentOnBackgroundMuted : colors.contentOnBackground}
      />
    </Touchable>
  )
}
