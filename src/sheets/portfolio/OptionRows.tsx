/*
 * Turns option buttons into list rows. A press hands the whole button to the caller and doesn't
 * run the button's own onPress, so the caller can add steps around it, as CashActions does.
 */
import { StyleSheet, View } from 'react-native'
import type { OptionButton } from '@/hooks'
import { Metrics, useTheme } from '@/theme'
import { ListItem } from '../../components/listItem/ListItem'
import { EnabledTypography } from '../../ui/EnabledTypography'
import { Icon } from '../../ui/Icon'

interface OptionRowsProps {
  buttons: OptionButton[]
  onPress: (button: OptionButton) => void
}

const styles = StyleSheet.create({ state: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid } })

/** The visible ones of a portfolio's actions. */
export const OptionRows = ({ buttons, onPress }: OptionRowsProps) => {
  const { contentOnBackgroundMinor, secondary } = useTheme().theme.colors
  // Filtered before the rows are drawn, so that isLast counts only what is seen: if one of five is
  // hidden, the row at index 3 is the last.
  const shown = buttons.filter(({ visible }) => visible)
  // An option whose enabled is undefined has no state and gets no right part, whereas false shows
  // 'Off'. Titles are the keys and must differ.
  return shown.map((button, index) => (
    <ListItem
      key={button.title}
      title={button.title}
      disabled={button.disabled}
      leftPart={button.icon && <Icon size={24} source={button.icon} tintColor={secondary} />}
      rightPart={
        button.enabled === undefined ? undefined : (
          <View style={styles.state}>
            <EnabledTypography enabled={button.enabled} textOn="On" textOff="Off" size={16} />
            <Icon size={16} source="arrowRight" tintColor={contentOnBackgroundMinor} />
          </View>
        )
      }
      onPress={() => onPress(button)}
      isLast={index === shown.length - 1}
    />
  ))
}
