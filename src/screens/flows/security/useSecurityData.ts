import { getPriceCaption, getSecurityProperties } from '@/components'
import {
  getSecurityKey,
  useAnalyticsIO,
  useAppSelector,
  useFocusFetch,
  useIsDataFetched,
  useRefreshFetch,
  useSecurityIO,
} from '@/hooks'
import { getPortfoliosBySecurity, getSecurity, getSecurityDetails } from '@/store'

export const useSecurityData = ({ securityId, isReview }: { securityId: number; isReview: boolean }) => {
  const security = useAppSelector((state) => getSecurity(state, securityId))
  const detailedSecurity = useAppSelector((state) => getSecurityDetails(state, securityId))
  const io = useSecurityIO()
  const { fetchSecurityAnalyticsDataIO } = useAnalyticsIO()

  const load = () =>
    Promise.all([
      security?.properties?.dividends_type === 'DISTRIBUTING' &&
        io.fetchSecurityTotalReturnsIO({ securityId }),
      io.fetchSecurityDetailsIO({ securityId }),
      io.fetchSecurityHistoryIO({ securityId }),
      fetchSecurityAnalyticsDataIO({ security_id: securityId }),
      io.setSecurityAsViewedIO({ securityId }),
    ])

  const key = getSecurityKey(securityId)
  useFocusFetch(load, key)

  const properties = getSecurityProperties(security)
  return {
    ...useRefreshFetch(load, key),
    ...useIsDataFetched(key),
    security,
    detailedSecurity,
    securityProperties: isReview ? { ...properties, ter: undefined } : properties,
    portfolios: useAppSelector((state) => getPortfoliosBySecurity(state, securityId)),
    formattedDate: getPriceCaption(detailedSecurity?.price_dt),
  }
}
