/*
 * Draws the ways to put money into the portfolio that the route names. The hook useTransferType
 * supplies accounts, flags and press handlers; a press goes to the hook, which starts a flow or
 * notes an error, and the changed state comes back with the next render. What depends on bank
 * accounts or savings plans stands inside Known, which is told the data it needs, while the manual
 * transfer stands outside and doesn't wait for them.
 */
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header, InstantBankTransfer, Known, LoadingOverlay } from '@/components'
import type { ScreenProps } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Heading, Layout, RefreshControl, ServiceTypeCard } from '@/ui'
import { BankAccountCard } from './BankAccountCard'
import { SavingsPlanCard } from './SavingsPlanCard'
import { useTransferType } from './useTransferType'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: margin },
    title: { marginBottom: grid * 2 },
    section: { marginTop: grid * 2, color: colors.contentOnBackgroundMinor },
  })

/** The ways in which money can go into one portfolio. */
export const TransferTypeScreen = ({ route }: ScreenProps<'TransferTypeScreen'>) => {
  const { portfolioId } = route.params
  const styles = useStyleSheet(styleSheetCreator)
  // Comes on top of twice the margin at the end of the page: an inset of 34 gives margin * 2 + 34
  // below the last card.
  const { bottom } = useSafeAreaInsets()
  const ways = useTransferType({ portfolioId })
  const { isAddCash, accounts } = ways
  // Decides both the section titles and what InstantBankTransfer is told, so the two can't
  // disagree. Without linked accounts the titles go too, as there would be nothing to tell apart.
  const hasAccounts = accounts.length > 0

  // Gives false without accounts, which React draws as nothing, so the calls below need no
  // condition of their own.
  const drawSection = (title: string) =>
    hasAccounts && (
      <Typography accessibilityRole="header" size={14} lineHeight="small" style={styles.section}>
        {title}
      </Typography>
    )
  return (
    <Layout>
      <Header title={isAddCash ? 'Add cash' : 'Fund your portfolio'} hasBackButton />
      <Content
        scrollable
        style={[styles.page, { paddingBottom: margin * 2 + bottom }]}
        refreshControl={<RefreshControl refreshing={ways.isRefreshing} onRefresh={ways.handleRefresh} />}
      >
        <Heading align="center" style={styles.title}>
          {isAddCash ? 'How do you want to add cash' : 'How do you want to fund\nyour portfolio?'}
        </Heading>
        <Known needs={['linkedBankAccounts']}>
          {drawSection('Instant Transfer')}
          {accounts.map((account) => (
            <BankAccountCard
              key={account.id}
              account={account}
              error={ways.accountError[account.id]}
              onPress={() => ways.handleChooseBankAccount(account.id)}
              onUpload={() => ways.handleUploadBankStatement(account.id)}
            />
          ))}
          {drawSection('More options')}
          <InstantBankTransfer portfolioId={portfolioId} hasBankAccounts={hasAccounts} />
        </Known>
        <ServiceTypeCard
          title="Manual bank transfer"
          description="Make your own transfer using the account details we provide. You can also set up standing orders. Will take 1 day to process."
          icon="screens.flows.addFunds.manualBankTransfer"
          onPress={ways.handleManualBankTransfer}
        />
        <Known needs={['bankAccounts', 'savingsPlans']}>
          <SavingsPlanCard {...ways.savingsPlan} onPress={ways.handleSavingsPlan} />
        </Known>
      </Content>
      <LoadingOverlay visible={ways.isLoadingCheckAccount} />
    </Layout>
  )
}
