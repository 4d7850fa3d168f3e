import type { ScreenProps } from '@/services'
import { Content, Heading, Layout, RefreshControl } from '@/ui'
import { AnalyticsPage } from './AnalyticsPage'
import { usePortfolioAnalytics } from './usePortfolioAnalytics'

export const PortfolioAnalyticsScreen = ({ route }: ScreenProps<'PortfolioAnalyticsScreen'>) => {
  const { portfolioId, initialTab } = route.params
  const { portfolio, portfolioTitle, status, retry, isRefreshFetching, handleRefresh, handleHoldingPress } =
    usePortfolioAnalytics({ portfolioId })
  return (
    <Layout safeBottom keyboard testID="analytics-screen">
      <Content
        scrollable
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
      >
        <AnalyticsPage
          {...{ portfolio, portfolioId, initialTab }}
          title={<Heading size={32}>{portfolioTitle}</Heading>}
          status={status}
          onRetry={retry}
          onHoldingPress={handleHoldingPress}
        />
      </Content>
    </Layout>
  )
}
