/*
 * Hides a portfolio in the store first, then tells the client, and then sends the change through
 * usePortfolioPropertiesIO.
 */
import type { Portfolio } from '@/api'
import { Alert } from '@/device'
import { hasSavingsPlan, useAppStore, usePortfolioPropertiesIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getPortfolioTitle, PortfolioActions, whenKnown } from '@/store'

const hidden = { position: null, is_hidden: true }

/** Takes the portfolio off the dashboard, unless money still flows into it. */
export const useHidePortfolio = ({ id: portfolioId, display }: Portfolio) => {
  const { dispatch, getState } = useAppStore()
  const { changePortfoliosDisplaySettingsIO } = usePortfolioPropertiesIO()

  const hide = () => {
    // Read at the time of the press, not of the render, so the check sees the current plans.
    const state = getState()
    if (hasSavingsPlan(state, portfolioId)) {
      Alert.alert('Error', 'This portfolio can not be hidden because there is a Savings Plan set up for it')
      return
    }
    // The hidden settings are spread last and so win over the old ones, while the rest of display
    // is kept.
    dispatch(
      PortfolioActions.setPortfolioDisplay({ portfolioId, portfolioDisplay: { ...display, ...hidden } }),
    )
    NotificationService.showSuccess(`"${getPortfolioTitle(state, portfolioId)}" is hidden`)
    changePortfoliosDisplaySettingsIO({ displaySettings: { portfolios: { [portfolioId]: hidden } } })
  }
  // The plans must be known first, or a missing plan could mean one that isn't loaded yet.
  return () => dispatch(whenKnown(['savingsPlans'], hide))
}
