/*
 * Draws the page of one ETF from two hooks: useSecurityData gives what is shown, and
 * useSecurityScreen the chart's period, the choice of a portfolio, the handlers and the refs of
 * the sheets. The route's canAddToPortfolio brings the footer, the invest sheet and the opening of
 * collections. Its isReview leaves out the client's portfolios and the settlement note. The sheets
 * stand beside the page, not inside it, and the one that picks a portfolio is there only once the
 * security is.
 */
import { StyleSheet, View } from 'react-native'
import {
  Known,
  SecurityBreakdown,
  SecurityCollections,
  SecurityDescription,
  SecurityDetails,
  SecurityDocuments,
  SecurityInvestmentChart,
  SecurityPage,
  SecurityPrice,
} from '@/components'
import type { ScreenProps } from '@/services'
import { BottomSheet } from '@/sheets'
import { periodLabels } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl } from '@/ui'
import { InvestSheet } from '../invest/InvestSheet'
import { PortfolioList } from './add/PortfolioList'
import { InPortfolios } from './InPortfolios'
import { SecurityFooter } from './SecurityFooter'
import { SettlementNote } from './SettlementNote'
import { useSecurityData } from './useSecurityData'
import { useSecurityScreen } from './useSecurityScreen'

const styles = StyleSheet.create({ chart: { gap: Metrics.grid * 4 } })

/** One ETF of the range. */
export const SecurityScreen = ({ route }: ScreenProps<'SecurityScreen'>) => {
  // Both flags are off unless the route sets them, so a securityId alone gives a page to read: no
  // footer and no invest sheet, but the portfolios that hold the ETF.
  const { securityId, portfolioId, canAddToPortfolio = false, isReview = false } = route.params
  // The price prefers detailedSecurity and makes do with security until it is there, while the
  // documents are given the detailed one only.
  const { security, detailedSecurity, isDataFetched, ...data } = useSecurityData({ securityId, isReview })
  // The footer and the portfolio sheet share choice: isBusy shuts the footer's buttons for adding
  // and investing. Its cancel may run twice for one closing, first when the sheet starts moving to
  // an index below 0, such as -1, and again on dismissal, so it has to bear a repeated call.
  const { period, choice, selectPortfolioSheetRef, investSheetRef, ...page } = useSecurityScreen(route.params)
  // Goes to the price and the chart only; the other parts are drawn from whatever has come so far.
  const fetching = !isDataFetched
  return (
    <>
      <SecurityPage
        securityId={securityId}
        title={security?.title}
        refreshing={data.isRefreshFetching}
        onRefresh={data.handleRefresh}
        testID="security-screen"
        footer={
          canAddToPortfolio && (
            <SecurityFooter
              isAlreadyAdded={page.isAlreadyAdded}
              isBusy={choice.isBusy}
              onAdd={page.handleAdd}
              onInvest={page.isInvestNowVisible ? page.handleInvest : undefined}
              onRemove={page.isRemovable ? page.handleRemoveFromPortfolio : undefined}
            />
          )
        }
      >
        <SecurityPrice
          security={detailedSecurity ?? security}
          caption={data.formattedDate}
          fetching={fetching}
        />
        <View style={styles.chart}>
          <SegmentedControl tabs={periodLabels} selectedTabIndex={period} selectTab={page.setPeriod} />
          <SecurityInvestmentChart securityId={securityId} period={period} fetching={fetching} />
        </View>
        {!isReview && (
          <Known needs={['portfolios']}>
            <InPortfolios portfolios={data.portfolios} />
          </Known>
        )}
        <SecurityDescription description={security?.description} />
        {security && <SecurityDetails securityProperties={data.securityProperties} isin={security.isin} />}
        <SecurityCollections
          securityId={securityId}
          portfolioId={portfolioId}
          onOpenCollection={canAddToPortfolio ? page.handleOpenCollection : undefined}
        />
        {!isReview && security?.is_slow_to_settle && <SettlementNote />}
        <SecurityBreakdown security={security} />
        <SecurityDocuments security={detailedSecurity} />
      </SecurityPage>
      {security && (
        <BottomSheet
          ref={selectPortfolioSheetRef}
          headerProps={{ title: 'Add to portfolio', hasCancel: true }}
          // Cancels the choice as soon as the sheet begins to close, in whatever way.
          onAnimate={(_, to) => to < 0 && choice.cancel()}
          onDismiss={choice.cancel}
        >
          <PortfolioList choice={choice} onClose={page.handleSheetClose} />
        </BottomSheet>
      )}
      {canAddToPortfolio && (
        <InvestSheet ref={investSheetRef} portfolioId={portfolioId} securityId={securityId} />
      )}
    </>
  )
}
