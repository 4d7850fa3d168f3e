import type { Portfolio } from '@/api'
import { BreakdownSection, Known, TopHoldings, TopSlices } from '@/components'
import { useAppSelector } from '@/hooks'
import { AnalyticsSummaryTabs, navigate } from '@/services'
import type { PeriodType } from '@/store'
import {
  getPortfolioAnalytics,
  getPortfolioEquityTypesAnalytics,
  getPortfolioKey,
  getPortfolioRegionsAnalytics,
  getPortfolioSectorsAnalytics,
  isBreakdownMissing,
} from '@/store'
import { AssetClassList } from '../holdings/AssetClassList'

/** What a Morrowfold portfolio holds. Its long lists go on in its analytics. */
export const PortfolioBreakdown = ({ portfolio, period }: { portfolio: Portfolio; period: PeriodType }) => {
  const portfolioId = portfolio.id
  const regions = useAppSelector((state) => getPortfolioRegionsAnalytics(state, portfolioId))
  const sectors = useAppSelector((state) => getPortfolioSectorsAnalytics(state, portfolioId))
  const stocks = useAppSelector((state) => getPortfolioEquityTypesAnalytics(state, portfolioId).STOCK)
  const isMissing = useAppSelector((state) => isBreakdownMissing(getPortfolioAnalytics(state, portfolioId)))
  const showAll = (initialTab: AnalyticsSummaryTabs) =>
    navigate('Entities', 'PortfolioAnalyticsScreen', { portfolioId, initialTab })
  return (
    <BreakdownSection
      presetId={portfolio.preset ?? 0}
      missingKey={isMissing ? getPortfolioKey(portfolioId) : undefined}
      panes={{
        ETFs: (
          <Known needs={['holdings', 'securities']} of={{ portfolioId }}>
            <AssetClassList portfolio={portfolio} period={period} />
          </Known>
        ),
        Holdings: (
          <TopHoldings
            type="portfolio"
            analyticSubjectId={portfolioId}
            totalValue={stocks?.value}
            onShowAll={() => showAll(AnalyticsSummaryTabs.Holdings)}
          />
        ),
        Regions: <TopSlices slices={regions} onShowAll={() => showAll(AnalyticsSummaryTabs.Regions)} />,
        Sectors: <TopSlices slices={sectors} onShowAll={() => showAll(AnalyticsSummaryTabs.Sectors)} />,
      }}
    />
  )
}
