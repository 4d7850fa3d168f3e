/*
 * Shows the names in frequencyItems as a centred row of pills, which wraps when the screen is too
 * narrow. The list is shared, so an item added to it appears here without a change to this
 * component. Its ids are the keys and must be unique.
 */
import { StyleSheet, View } from 'react-native'
import { frequencyItems } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { PromoText } from './PromoText'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: grid * 2 },
    pill: {
      paddingHorizontal: grid * 3,
      paddingVertical: grid,
      borderRadius: grid * 4,
      backgroundColor: colors.primaryBlue,
    },
  })

/** How often a plan can pay, as labels on a coloured sheet. They can't be pressed. */
export const FrequencyLabels = () => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row}>
      {frequencyItems.map(({ id, name }) => (
        <View key={id} style={styles.pill}>
          <PromoText weight="semibold">{name}</PromoText>
        </View>
      ))}
    </View>
  )
}
