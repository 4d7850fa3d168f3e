/*
 * Starts the separate loads of one ETF side by side and gives back their results as one list. The
 * ETF's stored record decides whether total returns are among them.
 */
import { getSecurity } from '@/store'
import { useAnalyticsIO } from '../analytics/useAnalyticsIO'
import { useAppSelector } from '../io/useAppSelector'
import type { Load } from '../io/useIO'
import { useSecurityIO } from './useSecurityIO'

/** Loads what every page of an ETF shows of it. */
export const useSecurityLoad = (securityId: number) => {
  // False as long as the store has no properties for the ETF, so a load begun then leaves the
  // total returns out.
  const isDistributing = useAppSelector(
    (state) => getSecurity(state, securityId)?.properties?.dividends_type === 'DISTRIBUTING',
  )
  const { fetchSecurityDetailsIO, fetchSecurityHistoryIO, fetchSecurityTotalReturnsIO } = useSecurityIO()
  const { fetchSecurityAnalyticsDataIO } = useAnalyticsIO()
  return (how?: Load) =>
    Promise.all([
      isDistributing && fetchSecurityTotalReturnsIO({ securityId }, how),
      fetchSecurityDetailsIO({ securityId }, how),
      fetchSecurityHistoryIO({ securityId }, how),
      fetchSecurityAnalyticsDataIO({ security_id: securityId }, how),
    ])
}
