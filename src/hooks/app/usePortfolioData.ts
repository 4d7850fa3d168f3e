import { useEffectEvent } from 'react'
import { session } from '@/services'
import { useAnalyticsIO } from '../analytics/useAnalyticsIO'
import { usePortfolioMoneyIO } from '../portfolios/usePortfolioMoneyIO'
import { usePortfolioPropertiesIO } from '../portfolios/usePortfolioPropertiesIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'
import { useSavingsPlanIO } from '../savingsPlans/useSavingsPlanIO'
import { useBatch } from './useBatch'

/** What belongs to the client's portfolios, each or all together. */
export const usePortfolioData = () => {
  const { runBatch } = useBatch('all-portfolios-data')
  const { fetchPortfoliosSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const { fetchQuickStartsIO } = usePortfolioMoneyIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const properties = usePortfolioPropertiesIO()

  // Some follow flags and portfolios as they were last drawn, so the newest ones must be called.
  const startLoads = useEffectEvent(() => [
    fetchPortfoliosSecuritiesIO(),
    fetchPortfolioAnalyticsDataIO({}),
    fetchQuickStartsIO(),
    fetchSavingsPlanIO(),
    properties.fetchPortfoliosISATransferProgressIO(),
    properties.fetchPortfoliosOnboardingProgressIO(),
  ])

  const load = async (flags: Promise<unknown>) => {
    const startedIn = session.current()
    await flags
    if (session.current() === startedIn) await Promise.allSettled(startLoads())
  }

  return { loadPortfolioData: (flags: Promise<unknown>) => runBatch(() => load(flags)) }
}
