/*
 * Picks one of two warnings or none, announces it and draws it. The flags come from the withdrawal
 * form's state; nothing is worked out here but the wording.
 */
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import { formatMoney } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Icon, TextLink } from '@/ui'
import type { Withdrawing } from './useWithdrawFundsScreen'

type MinimumWarningProps = Pick<
  Withdrawing,
  'isSafeWithdrawalDIYMaximum' | 'balanceWillBeLessMinimal' | 'minInitialDeposit'
>

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Metrics.grid * 3 }, text: { flex: 1 } })

/** What happens when too little stays in the portfolio. */
export const MinimumWarning = ({
  isSafeWithdrawalDIYMaximum,
  balanceWillBeLessMinimal,
  minInitialDeposit,
}: MinimumWarningProps) => {
  const { handlePressOnCloseAccount } = useBrimvaleLinks()
  const minimum = formatMoney(minInitialDeposit)
  // The order decides when both flags are set: the text about closing the account wins over the
  // one about selling everything.
  const text = isSafeWithdrawalDIYMaximum
    ? `Withdrawing more than the available balance will reduce your account value to below the ${minimum} (+ any bonuses) minimum value.\nIf you wish to proceed and close your account please contact us through the `
    : balanceWillBeLessMinimal
      ? `If your withdrawal reduces your portfolio balance below the ${minimum} minimum, we will sell all your investments and move the total balance out of this portfolio.`
      : undefined
  // "Help Centre" is a separate link on screen, so it is added here to complete the spoken
  // sentence. The hook has to stay above the early return, and then also runs with undefined when
  // there is no warning.
  useAnnouncement(isSafeWithdrawalDIYMaximum ? `${text}Help Centre` : text)
  if (!text) return null
  return (
    <View role="status" style={styles.row}>
      <Icon size={32} source="warning" />
      <Typography size={14} style={styles.text}>
        {text}
        {isSafeWithdrawalDIYMaximum && <TextLink onPress={handlePressOnCloseAccount}>Help Centre</TextLink>}
      </Typography>
    </View>
  )
}
