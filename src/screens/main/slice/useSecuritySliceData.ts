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
const useSliceLoad = ({ securityId, portfolioId }: Slice) => {
  const loadSecurity = useSecurityLoad(securityId)
  const { fetchPortfolioSecuritiesIO, fetchPortfolioSecurityDividendsIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioSecurityEventsIO } = usePortfolioEventsIO()

  return (how?: Load) =>
    Promise.all([
      loadSecurity(how),
      fetchPortfolioSecuritiesIO({ portfolioId }, how),
      fetchPortfolioSecurityEventsIO(portfolioId, securityId, how),
      fetchPortfolioSecurityDividendsIO({ portfolioId, securityId }, how),
    ])
}

export const useSecuritySliceData = ({ securityId, portfolioId }: Slice) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const isUnsupported = useAppSelector((state) => isUnsupportedPortfolio(state, portfolioId))
  const canTrade = portfolio ? isDIY(portfolio) : !isUnsupported

  const key = getSecurityKey(securityId, portfolioId)
  const load = useSliceLoad({ securityId, portfolioId })
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  useFocusFetch(load, key)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(
    (how) => Promise.all([load(how), canTrade && fetchPendingOrdersIO(how)]),
    key,
  )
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
