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

  /** `flags` settles once the feature flags are there. */
  const loadPortfolioData = (flags: Promise<unknown>) =>
    runBatch(() => [
      fetchPortfoliosSecuritiesIO(),
      fetchPortfolioAnalyticsDataIO({}),
      fetchQuickStartsIO(),
      fetchSavingsPlanIO(),
      flags.then(properties.fetchPortfoliosISATransferProgressIO),
      flags.then(properties.fetchPortfoliosOnboardingProgressIO),
    ])

  return { loadPortfolioData }
}
