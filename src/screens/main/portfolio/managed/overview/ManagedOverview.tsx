/*
 * Stacks the blocks of a managed portfolio's overview, from its balance and facts through the
 * value chart to its documents and holdings. Its one piece of state is the chosen period, which
 * the chart changes and the list of holdings reads, so that both speak of the same span of time.
 */
import { useState } from 'react'
import type { Portfolio } from '@/api'
import { Known } from '@/components'
import { PeriodType } from '@/store'
import { Deferred } from '@/ui'
import { PortfolioBalance } from '../../cards/PortfolioBalance'
import { FactRow } from '../../facts/FactRow'
import { HMRCFact } from '../../facts/HMRCFact'
import { AssetClassList } from '../../holdings/AssetClassList'
import { SavingsPlanBanner } from '../../savingsPlan/SavingsPlanBanner'
import { SavingsPlanCard } from '../../savingsPlan/SavingsPlanCard'
import { PeriodChart } from '../../valueChart/PeriodChart'
import { Allocation } from './Allocation'
import { KeyInformation } from './KeyInformation'

/** How a managed portfolio stands, block by block. */
export const ManagedOverview = ({ portfolio }: { portfolio: Portfolio }) => {
  // Kept here and not in the chart, because the list of ETFs needs it too.
  const [period, setPeriod] = useState(PeriodType.MAX)
  // Only the allocation and the list are wrapped in `Known`, as they are the blocks that read the
  // holdings. The key information stays outside, and so doesn't depend on that data.
  return (
    <>
      <PortfolioBalance portfolio={portfolio} />
      <FactRow>
        <HMRCFact portfolio={portfolio} />
        <SavingsPlanCard portfolioId={portfolio.id} />
      </FactRow>
      <SavingsPlanBanner portfolioId={portfolio.id} />
      <PeriodChart portfolio={portfolio} period={period} onChangePeriod={setPeriod} />
      <Deferred>
        <KeyInformation portfolio={portfolio} />
        <Known needs={['holdings', 'securities']} of={{ portfolioId: portfolio.id }}>
          <Allocation portfolio={portfolio} />
          <AssetClassList portfolio={portfolio} period={period} />
        </Known>
      </Deferred>
    </>
  )
}
