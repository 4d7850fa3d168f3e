/*
 * Lets the client enter the amount of a manual transfer and shows the bank accounts it may come
 * from. The hook supplies the form, the allowances and the accounts, and this screen decides from
 * them what can be pressed. Without a verified account the page still shows the accounts, but
 * offers no way to continue.
 */
import { StyleSheet, View } from 'react-native'
import { BankAccountCard, BankAccountStatus, Header } from '@/components'
import type { ScreenProps } from '@/services'
import { formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Layout, SpokenTypography } from '@/ui'
import { AllowanceLine } from '../amount/AllowanceLine'
import { AmountField } from '../amount/AmountField'
import { AutoInvestNote } from '../amount/AutoInvestNote'
import { useManualTransferAmountScreen } from './useManualTransferAmountScreen'

const { grid, margin } = Metrics

/**
 * A function of the theme rather than a fixed sheet, since the error colour comes from the theme's
 * colours.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: grid * 6 },
    amount: { gap: grid * 2 },
    accounts: { gap: margin },
    error: { color: colors.statusError },
  })

/** The amount of a transfer, and the accounts from which it may come. */
export const ManualTransferAmountScreen = ({ route }: ScreenProps<'ManualTransferAmountScreen'>) => {
  const { portfolioId } = route.params
  const styles = useStyleSheet(styleSheetCreator)
  const transfer = useManualTransferAmountScreen({ portfolioId })
  // While approval is awaited, the amount is disabled, each account carries a badge and the footer
  // is gone, so the layout itself keeps the safe space at the bottom. An amount over the ISA
  // allowance only disables the button, as the client can still correct it.
  const { ISAAllowance, SIPPAllowance, isISAAllowedAmount, isAwaitingApproval, isIO } = transfer
  // The message names the whole yearly limit, not what is left of it: with a total of 20000 and
  // 500 remaining, typing 600 is refused and the text gives 20000. It appears only when there is
  // an ISA allowance, so the 0 merely covers a missing total.
  const yearlyLimit = formatMoney(ISAAllowance?.total_allowance ?? 0, { isFloat: true })
  return (
    <Layout keyboard customHeader safeBottom={isAwaitingApproval}>
      <Header title={transfer.headerTitle} hasBackButton />
      <Content scrollable style={styles.page}>
        <View style={styles.amount}>
          <AmountField control={transfer.control} portfolioId={portfolioId} disabled={isAwaitingApproval} />
          {ISAAllowance && <AllowanceLine wrapper="ISA" allowance={ISAAllowance} />}
          {!isISAAllowedAmount && (
            <SpokenTypography role="alert" size={14} style={styles.error}>
              {`Adding these funds would oversubscribe your ISA account. Yearly limit is ${yearlyLimit}`}
            </SpokenTypography>
          )}
          {SIPPAllowance && <AllowanceLine wrapper="SIPP" allowance={SIPPAllowance} />}
        </View>
        <AutoInvestNote portfolio={transfer.portfolio} onPress={transfer.handleAutoInvest} />
        <View style={styles.accounts}>
          <Typography size={14} style={isAwaitingApproval && styles.error}>
            {isAwaitingApproval && 'Your bank account is still awaiting verification. '}
            We can only accept funds from your verified bank account:
          </Typography>
          {transfer.accounts.map((account) => (
            <BankAccountCard key={account.id} account={account}>
              {isAwaitingApproval && <BankAccountStatus status="awaiting" />}
            </BankAccountCard>
          ))}
        </View>
      </Content>
      {!isAwaitingApproval && (
        <Footer>
          <Button
            title="Continue"
            block
            loading={isIO}
            disabled={isIO || !isISAAllowedAmount}
            onPress={transfer.handleContinue}
          />
        </Footer>
      )}
    </Layout>
  )
}
