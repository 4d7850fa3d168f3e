/*
 * Loads the analytics of one holding and opens the ETF behind a pressed row. The needed state, the
 * request and the key are all built from the same three route parameters and have to stay in step.
 * The page's load state is passed on together with the press handler.
 */
import { useNavigation } from '@react-navigation/native'
import { useAnalyticsIO, useKnownPage, usePortfolioSecuritiesIO, useSecurityIO } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { push } from '@/services'
import { getHoldingKey } from '@/store'

export const useHoldingScreen = ({ type, holdingId, portfolioId }: EntitiesRoutes['HoldingScreen']) => {
  const navigation = useNavigation()
  const { fetchHoldingAnalyticsDataIO } = useAnalyticsIO()
  const { fetchSecurityDetailsIO } = useSecurityIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  const page = useKnownPage({
    needs: ['holding'],
    of: { id: holdingId, type, portfolioId },
    load: (how) => fetchHoldingAnalyticsDataIO({ id: holdingId, type, portfolio_id: portfolioId }, how),
    key: getHoldingKey(type, holdingId, portfolioId),
    isNeverFresh: true,
  })

  /** Opens the ETF on top of the present screens, so that "back" retraces every step. */
  const onSecurityPress = (securityId: number, heldIn: number) => {
    // A second tap would open a second copy.
    if (!navigation.isFocused()) return
    // Neither request is awaited, so the next screen opens at once while its data is on the way.
    fetchSecurityDetailsIO({ securityId })
    fetchPortfolioSecuritiesIO({ portfolioId: heldIn })
    push('Entities', 'SecuritySliceScreen', { securityId, portfolioId: heldIn })
  }

  return { ...page, onSecurityPress }
}
