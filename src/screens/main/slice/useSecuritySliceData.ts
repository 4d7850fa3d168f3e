import { getPriceCaption, getSecurityProperties } from '@/components'
import type { Load } from '@/hooks'
import {
  useAppSelector,
  useFocusFetch,
  useIsDataFetched,
  usePendingOrderIO,
  usePortfolioEventsIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSecurityLoad,
} from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import {
  getPortfolio,
  getPortfolioSecurityPendingOrders,
  getPortfolioTitle,
  getSecurity,
  getSecurityDetails,
  getSecurityKey,
  isDIY,
  isUnsupportedPortfolio,
} from '@/store'

type Slice = EntitiesRoutes['SecuritySliceScreen']

/** Loads everything that the page shows of the ETF and of the portfolio's share in it. */
const useSliceLoad = ({ securityId, portfolioId }: Slice, canTrade: boolean) => {
  const loadSecurity = useSecurityLoad(securityId)
  const { fetchPortfolioSecuritiesIO, fetchPortfolioSecurityDividendsIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioSecurityEventsIO } = usePortfolioEventsIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()

  return (how?: Load) =>
    Promise.all([
      loadSecurity(how),
      fetchPortfolioSecuritiesIO({ portfolioId }, how),
      fetchPortfolioSecurityEventsIO(portfolioId, securityId, how),
      fetchPortfolioSecurityDividendsIO({ portfolioId, securityId }, how),
      canTrade && fetchPendingOrdersIO(how),
    ])
}

export const useSecuritySliceData = ({ securityId, portfolioId }: Slice) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const isUnsupported = useAppSelector((state) => isUnsupportedPortfolio(state, portfolioId))
  const canTrade = portfolio ? isDIY(portfolio) : !isUnsupported

  const key = getSecurityKey(securityId, portfolioId)
  const load = useSliceLoad({ securityId, portfolioId }, canTrade)
  useFocusFetch(load, key)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(load, key)
  const { isDataFetched } = useIsDataFetched(key)

  const listed = useAppSelector((state) => getSecurity(state, securityId))
  const detailed = useAppSelector((state) => getSecurityDetails(state, securityId))
  return {
    isDataFetched,
    isRefreshFetching,
    handleRefresh,
    portfolio,
    canTrade,
    portfolioTitle: useAppSelector((state) => getPortfolioTitle(state, portfolioId)),
    security: detailed ?? listed,
    securityProperties: getSecurityProperties(listed),
    securityOrders: useAppSelector((state) =>
      getPortfolioSecurityPendingOrders(state, portfolioId, securityId),
    ),
    formattedDate: getPriceCaption(detailed?.price_dt),
  }
}
