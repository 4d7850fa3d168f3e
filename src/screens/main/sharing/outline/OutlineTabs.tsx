import type { SharingData } from '@/api'
import { useTabs } from '@/components'
import { SegmentedControl } from '@/ui'
import { AnalyticsEtfSummary } from './AnalyticsEtfSummary'
import { AnalyticsCompositionSummary, AnalyticsEquitySummary } from './equitySummaries'

enum SharingPortfolioTabs {
  ETFs,
  REGIONS,
  SECTORS,
  HOLDINGS,
}

const tabs = ['ETFs', 'Regions', 'Sectors', 'Holdings']

export const OutlineTabs = ({ portfolioId, outline }: { portfolioId: number; outline: SharingData }) => {
  const { activeTabIndex: tab, setActiveTab } = useTabs(SharingPortfolioTabs.ETFs)
  const { securities, regions, sectors, equities, equity_types: equityTypes } = outline
  return (
    <>
      <SegmentedControl tabs={tabs} selectedTabIndex={tab} selectTab={setActiveTab} />
      {tab === SharingPortfolioTabs.ETFs && (
        <AnalyticsEtfSummary {...{ portfolioId, equityTypes, securities }} />
      )}
      {tab === SharingPortfolioTabs.REGIONS && (
        <AnalyticsCompositionSummary label="Regions" items={regions} equityTypes={equityTypes} />
      )}
      {tab === SharingPortfolioTabs.SECTORS && (
        <AnalyticsCompositionSummary label="Sectors" items={sectors} equityTypes={equityTypes} />
      )}
      {tab === SharingPortfolioTabs.HOLDINGS && (
        <AnalyticsEquitySummary items={equities} equityTypes={equityTypes} />
      )}
    </>
  )
}
