/*
 * Starts the loads for the client's portfolios as one batch, whose end the store notes even if
 * some have failed. The two progress loads wait for the feature flags, while the others begin at
 * once.
 */
import { loadQuickStarts, loadSavingsPlans } from '@/store'
import { useAnalyticsIO } from '../analytics/useAnalyticsIO'
import { useIO } from '../io/useIO'
import { usePortfolioPropertiesIO } from '../portfolios/usePortfolioPropertiesIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'
import { useBatch } from './useBatch'

/** What belongs to the client's portfolios, each or all together. */
export const usePortfolioData = () => {
  // `useAppRefresh` waits for this key before the app counts as loaded, but only if the client has
  // a portfolio.
  const { runBatch } = useBatch('all-portfolios-data')
  const { fetchPortfoliosSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const { runLoad } = useIO()
  const properties = usePortfolioPropertiesIO()

  /** `flags` settles once the feature flags are there. */
  const loadPortfolioData = (flags: Promise<unknown>) =>
    runBatch(() => [
      fetchPortfoliosSecuritiesIO(),
      fetchPortfolioAnalyticsDataIO({}),
      runLoad(loadQuickStarts, undefined),
      runLoad(loadSavingsPlans, undefined),
      flags.then(() => properties.fetchPortfoliosISATransferProgressIO()),
      flags.then(properties.fetchPortfoliosOnboardingProgressIO),
    ])

  return { loadPortfolioData }
}
