import { StyleSheet, View } from 'react-native'
import { InstantBankTransfer, LoadFailure, PaymentCard } from '@/components'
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
    areAccountsLoaded,
    portfoliosWithPayments,
    arePlansLoaded,
    isLoading,
    handleRetry,
    handleUploadBankStatement,
    handlePaymentPress,
    isRefreshFetching,
    handleRefresh,
  } = useFundingScreen()
  const missing = <LoadFailure isLoading={isLoading} onRetry={handleRetry} />
  return (
    <SettingsPage isRefreshing={isRefreshFetching} onRefresh={handleRefresh}>
      <View style={styles.accounts}>
        <Heading>Your bank accounts</Heading>
        {bankAccounts.map((account) => (
          <BankAccount
            key={account.id}
            account={account}
            onUpload={() => handleUploadBankStatement(account.id)}
          />
        ))}
        {areAccountsLoaded ? <InstantBankTransfer hasBankAccounts={bankAccounts.length > 0} /> : missing}
      </View>
      {(portfoliosWithPayments.length > 0 || !arePlansLoaded) && <Heading>Savings Plans</Heading>}
      {!arePlansLoaded && missing}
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
    </SettingsPage>
  )
}
