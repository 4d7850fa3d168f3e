import { StyleSheet } from 'react-native'
import type { Decimal } from '@/api'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { PoundsWithPence } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ amount: { color: colors.contentOnBackgroundAdditional } })

/** What the ETF paid in the month of a bar. */
export const DividendsCard = ({ paidOut }: { paidOut: Decimal }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <PoundsWithPence
      amount={paidOut}
      withPlus
      smallPence={false}
      size={14}
      lineHeight="small"
      align="right"
      textStyle={styles.amount}
    />
  )
}
