import { StyleSheet } from 'react-native'
import type { ScreenProps } from '@/services'
import { VariantsSheet } from '@/sheets'
import { Content, EmptyText, Layout, RefreshControl } from '@/ui'
import { AnalyticsPage } from './AnalyticsPage'
import { PortfolioSwitcher } from './PortfolioSwitcher'
import { useAnalyticsChoice } from './useAnalyticsChoice'

const styles = StyleSheet.create({ empty: { flexGrow: 1, justifyContent: 'center' } })

/** The analytics of all portfolios together, or of the one that the client chooses. */
export const AnalyticsScreen = ({ route }: ScreenProps<'AnalyticsScreen'>) => {
  const { portfolioFilterSheetRef, portfolioId, isRefreshFetching, handleRefresh, ...analytics } =
    useAnalyticsChoice({ routePortfolioId: route.params?.portfolioId })
  return (
    <Layout safeBottom keyboard testID="analytics-screen">
      <Content
        scrollable
        style={!analytics.hasPortfolios && styles.empty}
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
      >
        {analytics.hasPortfolios ? (
          <AnalyticsPage
            title={
              <PortfolioSwitcher
                portfolioId={portfolioId ?? null}
                isReadable={analytics.hasOnePortfolio}
                isFetching={analytics.status === 'loading'}
                onPress={analytics.handlePressPortfolioSwitcher}
              />
            }
            portfolio={analytics.selectedPortfolio}
            portfolioId={portfolioId}
            initialTab={route.params?.initialTab}
            status={analytics.status}
            onRetry={analytics.retry}
            onHoldingPress={analytics.handleHoldingPress}
          />
        ) : (
          <EmptyText lines={['Nothing to show just yet']} />
        )}
      </Content>
      <VariantsSheet
        ref={portfolioFilterSheetRef}
        variants={analytics.portfolioOptions}
        onSelect={analytics.handleChoosePortfolio}
      />
    </Layout>
  )
}
