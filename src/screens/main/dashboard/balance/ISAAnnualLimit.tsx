/*
 * Shows in a pill how much of the ISA allowance remains, taken from the store as it is and not
 * worked out here.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getISAAllowance } from '@/store'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { pill } from './pill'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ pill: { ...pill, borderColor: colors.border } })

/** What may still be paid into ISAs this tax year. */
export const ISAAnnualLimit = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // Without an allowance in the store the pill shows a zero amount, not an empty place.
  const remaining = useAppSelector(getISAAllowance)?.remaining_allowance ?? '0'
  return (
    <View style={styles.pill}>
      <Typography size={14} lineHeight="small">
        {`Remaining allowance ${formatMoney(remaining, { isFloat: true })}`}
      </Typography>
    </View>
  )
}
