import { useNavigation } from '@react-navigation/native'
import {
  useAnalyticsIO,
  useAppSelector,
  useLoadEnd,
  useOnFocus,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSecurityIO,
} from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { push } from '@/services'
import { getHoldingAnalytics } from '@/store'

export const useHoldingScreen = ({ type, holdingId, portfolioId }: EntitiesRoutes['HoldingScreen']) => {
  const navigation = useNavigation()
  const { fetchHoldingAnalyticsDataIO } = useAnalyticsIO()
  const { fetchSecurityDetailsIO } = useSecurityIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  const key = `holding-${type}-${holdingId}-${portfolioId ?? 0}`
  const { load, hasEnded } = useLoadEnd(
    () =>
      fetchHoldingAnalyticsDataIO({
        id: holdingId,
        type,
        ...(portfolioId ? { portfolio_id: portfolioId } : {}),
      }),
    key,
  )
  const isMissing = useAppSelector(
    (state) => !getHoldingAnalytics(state, { id: holdingId, type, portfolioId }),
  )
  useOnFocus(load, key)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(load, key)

  /** Opens the ETF on top of the present screens, so that "back" retraces every step. */
  const onSecurityPress = (securityId: number, heldIn: number) => {
    // A second tap would open a second copy.
    if (!navigation.isFocused()) return
    fetchSecurityDetailsIO({ securityId })
    fetchPortfolioSecuritiesIO({ portfolioId: heldIn })
    push('Entities', 'SecuritySliceScreen', { securityId, portfolioId: heldIn })
  }

  return { hasFailed: isMissing && hasEnded, isRefreshFetching, handleRefresh, onSecurityPress }
}
