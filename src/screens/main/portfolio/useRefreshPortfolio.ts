import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { Portfolio } from '@/api'
import {
  useAppDispatch,
  useFocusFetch,
  useNotificationIO,
  usePendingOrderIO,
  usePortfolioEventsIO,
  usePortfolioHistoryIO,
  usePortfolioMoneyIO,
  usePortfolioPropertiesIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSavingsPlanIO,
  useSecurityIO,
} from '@/hooks'
import { fetchPortfolioIO } from '@/store'
import { getPageKey } from './getPageKey'

/** Loads what the page shows: when the client comes to it, unless that is fresh, and when they pull it down. */
export const useRefreshPortfolio = ({ id: portfolioId }: Portfolio) => {
  const isFocused = useIsFocused()
  const dispatch = useAppDispatch()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { fetchQuickStartsIO } = usePortfolioMoneyIO()
  const { fetchPortfolioEventsIO } = usePortfolioEventsIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchMissingSecuritiesIO } = useSecurityIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchPortfolioDIYHistoryIO } = usePortfolioHistoryIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()

  const loadPage = () =>
    Promise.all([
      dispatch(fetchPortfolioIO({ portfolioId })),
      fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }),
      fetchSavingsPlanIO(),
      fetchQuickStartsIO(),
      fetchPortfolioEventsIO(portfolioId),
      fetchPortfolioSecuritiesIO({ portfolioId }),
      fetchMissingSecuritiesIO(),
      fetchPendingOrdersIO(),
      fetchPortfolioDIYHistoryIO({ portfolioId }),
    ])

  // It moves on with what the client does elsewhere, so it is never fresh.
  const loadProgress = useEffectEvent(() => fetchPortfolioOnboardingProgressIO({ portfolioId }))
  useEffect(() => {
    if (isFocused) loadProgress()
  }, [isFocused, portfolioId])

  const key = getPageKey(portfolioId)
  useFocusFetch(loadPage, key)
  return useRefreshFetch(
    () => Promise.all([loadPage(), fetchPortfolioOnboardingProgressIO({ portfolioId })]),
    key,
  )
}
