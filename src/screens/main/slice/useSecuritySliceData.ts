import { getPriceCaption, getSecurityProperties } from '@/components'
import {
  getSecurityKey,
  useAnalyticsIO,
  useAppSelector,
  useFocusFetch,
  useIsDataFetched,
  usePortfolioEventsIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSecurityIO,
} from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import {
  getPortfolio,
  getPortfolioSecurityPendingOrders,
  getPortfolioTitle,
  getSecurity,
  getSecurityDetails,
} from '@/store'

type Slice = EntitiesRoutes['SecuritySliceScreen']

/** Loads everything that the page shows of the ETF and of the portfolio's share in it. */
const useSliceLoad = ({ securityId, portfolioId }: Slice) => {
  const isDistributing = useAppSelector(
    (state) => getSecurity(state, securityId)?.properties?.dividends_type === 'DISTRIBUTING',
  )
  const { fetchSecurityDetailsIO, fetchSecurityHistoryIO, fetchSecurityTotalReturnsIO } = useSecurityIO()
  const { fetchPortfolioSecuritiesIO, fetchPortfolioSecurityDividendsIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioSecurityEventsIO } = usePortfolioEventsIO()
  const { fetchSecurityAnalyticsDataIO } = useAnalyticsIO()

  return () =>
    Promise.all([
      fetchSecurityDetailsIO({ securityId }),
      fetchSecurityHistoryIO({ securityId }),
      fetchPortfolioSecuritiesIO({ portfolioId }),
      fetchPortfolioSecurityEventsIO(portfolioId, securityId),
      fetchPortfolioSecurityDividendsIO({ portfolioId, securityId }),
      fetchSecurityAnalyticsDataIO({ security_id: securityId }),
      isDistributing && fetchSecurityTotalReturnsIO({ securityId }),
    ])
}

export const useSecuritySliceData = ({ securityId, portfolioId }: Slice) => {
  const key = getSecurityKey(securityId, portfolioId)
  const load = useSliceLoad({ securityId, portfolioId })
  useFocusFetch(load, key)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(load, key)
  const { isDataFetched } = useIsDataFetched(key)

  const listed = useAppSelector((state) => getSecurity(state, securityId))
  const detailed = useAppSelector((state) => getSecurityDetails(state, securityId))
  return {
    isDataFetched,
    isRefreshFetching,
    handleRefresh,
    portfolio: useAppSelector((state) => getPortfolio(state, portfolioId)),
    portfolioTitle: useAppSelector((state) => getPortfolioTitle(state, portfolioId)),
    security: detailed ?? listed,
    securityProperties: getSecurityProperties(listed),
    securityOrders: useAppSelector((state) =>
      getPortfolioSecurityPendingOrders(state, portfolioId, securityId),
    ),
    formattedDate: getPriceCaption(detailed?.price_dt),
  }
}
