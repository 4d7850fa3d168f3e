/*
 * Shows the client's bank accounts above the savings plans paid into portfolios. useFundingScreen
 * gathers both lists and the handlers, and one pull refreshes the two together. Each half names
 * its own needs to Known, so the accounts don't list portfolios or presets among theirs.
 */
import { StyleSheet, View } from 'react-native'
import { InstantBankTransfer, Known, PaymentCard } from '@/components'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'
import { SettingsPage } from '../SettingsPage'
import { WrapperGroups } from '../WrapperGroups'
import { BankAccount } from './BankAccount'
import { useFundingScreen } from './useFundingScreen'

const styles = StyleSheet.create({ accounts: { gap: Metrics.grid * 4 } })

/** Where money comes from, and where withdrawals go. */
export const FundingScreen = () => {
  const {
    bankAccounts,
    portfoliosWithPayments,
    handleUploadBankStatement,
    handlePaymentPress,
    isRefreshFetching,
    handleRefresh,
  } = useFundingScreen()
  // The portfolio's id can be the key of a plan because getPlanEntries yields at most one entry
  // for each portfolio. The whole entry goes back to handlePaymentPress, which needs its type as
  // well as its id. With no plans the heading is left out too.
  return (
    <SettingsPage isRefreshing={isRefreshFetching} onRefresh={handleRefresh}>
      <View style={styles.accounts}>
        <Heading>Your bank accounts</Heading>
        <Known needs={['client', 'features', 'bankAccounts']}>
          {bankAccounts.map((account) => (
            <BankAccount
              key={account.id}
              account={account}
              onUpload={() => handleUploadBankStatement(account.id)}
            />
          ))}
          <InstantBankTransfer hasBankAccounts={bankAccounts.length > 0} />
        </Known>
      </View>
      <Known needs={['client', 'portfolios', 'presets', 'savingsPlans']}>
        {portfoliosWithPayments.length > 0 && <Heading>Savings Plans</Heading>}
        <WrapperGroups
          items={portfoliosWithPayments}
          renderItem={(entry) => (
            <PaymentCard
              key={entry.portfolioId}
              payment={entry.payment}
              type={entry.type}
              onPress={() => handlePaymentPress(entry)}
              testID={`plan-${entry.portfolioId}`}
            />
          )}
        />
      </Known>
    </SettingsPage>
  )
}
