/*
 * Loads an ETF when its page gets focus or is refreshed, and reads what the page shows from the
 * store.
 */
import { getPriceCaption, getSecurityProperties } from '@/components'
import type { Load } from '@/hooks'
import {
  useAppSelector,
  useFocusFetch,
  useIsDataFetched,
  useRefreshFetch,
  useSecurityIO,
  useSecurityLoad,
} from '@/hooks'
import { getPortfoliosBySecurity, getSecurity, getSecurityDetails, getSecurityKey } from '@/store'

export const useSecurityData = ({ securityId, isReview }: { securityId: number; isReview: boolean }) => {
  const security = useAppSelector((state) => getSecurity(state, securityId))
  const detailedSecurity = useAppSelector((state) => getSecurityDetails(state, securityId))
  const { setSecurityAsViewedIO } = useSecurityIO()
  const loadSecurity = useSecurityLoad(securityId)
  // Both requests start together, and the promise waits for both. `how` is passed on to each, so
  // they load in the same manner.
  const load = (how?: Load) => Promise.all([loadSecurity(how), setSecurityAsViewedIO({ securityId }, how)])

  // Focus, refresh and the "fetched" flag must use the same key, or they would describe different
  // loads.
  const key = getSecurityKey(securityId)
  useFocusFetch(load, key)

  const properties = getSecurityProperties(security)
  // In a review `ter` is blanked, and the other properties stay.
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
