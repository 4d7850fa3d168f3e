/*
 * Lays out the withdrawal form: amount, balances, warning, bank account and button.
 * `useWithdrawFundsScreen` supplies the state and the submit handler, and the parts here receive
 * slices of it. Three conditions shape the page: `isBlocked` stops everything while the account
 * awaits verification, `isWhole` fixes the amount, and `doubt` shows a load failure and holds back
 * the button.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { BankAccountCard, BankAccountStatus, LoadFailure } from '@/components'
import { getEndpoints } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Heading } from '@/ui'
import { AmountField } from './AmountField'
import { Balances } from './Balances'
import { MinimumWarning } from './MinimumWarning'
import { useWithdrawFundsScreen } from './useWithdrawFundsScreen'
import { WithdrawFooter } from './WithdrawFooter'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: margin },
    card: {
      gap: margin,
      padding: margin,
      borderWidth: 1,
      borderRadius: grid * 2.5,
      borderColor: colors.border,
    },
    error: { color: colors.statusError },
    minor: { color: colors.contentOnBackgroundMinor },
  })

/**
 * Takes a portfolio that is already there, so the hook and the parts below need no case for a
 * missing one.
 */
export const WithdrawForm = ({ portfolio }: { portfolio: Portfolio }) => {
  // Kept whole as well as taken apart below, since `MinimumWarning` gets it by spreading and picks
  // its three values.
  const withdrawing = useWithdrawFundsScreen(portfolio)
  const { isIO, isBlocked, isWhole, amount, control, availableBalance, nominatedAccount, doubt } = withdrawing
  const styles = useStyleSheet(styleSheetCreator)
  // The amount is locked in two ways: a blocked account disables the field, while a whole
  // withdrawal or a running request only makes it read-only. The footer gets `amount` only for a
  // whole withdrawal, since its mere presence brings up the sentence about the whole balance.
  // `doubt` carries the props of `LoadFailure` and also disables the button, so nothing is sent
  // until it is cleared.
  return (
    <>
      <Content scrollable style={styles.page}>
        {isBlocked && (
          <Typography size={14} style={styles.error}>
            {`Withdrawals are unavailable while your nominated bank account is awaiting verification. Please contact ${getEndpoints().pages.supportEmail} for further assistance.`}
          </Typography>
        )}
        <View style={styles.card}>
          <Heading size={20} align="center">
            How much do you want to withdraw?
          </Heading>
          <AmountField
            control={control}
            availableBalance={availableBalance}
            isAwaitingApproval={isBlocked}
            isFixed={isWhole || isIO}
          />
          <Balances portfolio={portfolio} availableBalance={availableBalance}>
            <MinimumWarning {...withdrawing} />
          </Balances>
        </View>
        <Typography size={14}>Cash will be sent to your nominated bank account</Typography>
        {doubt && <LoadFailure {...doubt} />}
        {nominatedAccount && (
          <BankAccountCard account={nominatedAccount}>
            {isBlocked ? (
              <BankAccountStatus status="awaiting" />
            ) : (
              <Typography size={14} lineHeight="small">
                Nominated account for withdrawals from Brimvale
              </Typography>
            )}
          </BankAccountCard>
        )}
        {withdrawing.isPortfolioWithPreset && (
          <Typography size={14} style={styles.minor}>
            The value of your investments may change between your request and its execution. Once it is
            executed, the funds will be transferred to your bank account in two business days.
          </Typography>
        )}
      </Content>
      <WithdrawFooter
        wholeBalance={isWhole ? amount : undefined}
        isIO={isIO}
        disabled={isBlocked || Boolean(doubt)}
        onWithdraw={withdrawing.handleWithdraw}
      />
    </>
  )
}
