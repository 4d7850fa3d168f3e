/*
 * Reorders a section and writes the new place of each card, first to the store one by one, then in
 * a single call to usePortfolioPropertiesIO. In between it shows a message and points out the
 * moved card.
 */
import type { DisplaySettings, Portfolio } from '@/api'
import { useAppStore, usePortfolioPropertiesIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getPortfolioTitle, PortfolioActions, trackActivity } from '@/store'
import type { Direction } from '../arrange'
import { moveEntry } from '../arrange'
import { getSectionPortfolios } from '../getSectionPortfolios'
import { usePointOut } from '../usePointOut'
import { getCardAnchor } from './getCardAnchor'

/** Moves the portfolio within its section. */
export const useMovePortfolio = (portfolio: Portfolio) => {
  const { dispatch, getState } = useAppStore()
  const { changePortfoliosDisplaySettingsIO } = usePortfolioPropertiesIO()
  const pointOut = usePointOut()

  return (direction: Direction) => {
    const title = getPortfolioTitle(getState(), portfolio.id)
    // Taken once before the loop, since each dispatch below changes the state it is derived from.
    const section = getSectionPortfolios(getState(), portfolio.regulatory_type)
    const portfolios: DisplaySettings['portfolios'] = {}
    const from = section.findIndex(({ id }) => id === portfolio.id)
    // The whole section is numbered afresh from 0: if moveEntry returns the ids 7, 9, 8, they get
    // the places 0, 1, 2.
    moveEntry(section, from, direction).forEach(({ id: portfolioId, display }, position) => {
      portfolios[portfolioId] = { position, is_hidden: display?.is_hidden }
      dispatch(
        PortfolioActions.setPortfolioDisplay({ portfolioId, portfolioDisplay: { ...display, position } }),
      )
    })
    NotificationService.showSuccess(`"${title}" is moved ${direction}`)
    // For cash the two names differ: an ISA cash portfolio with id 5 is scrolled to as
    // add-ISA-cash but highlighted as portfolio-5.
    pointOut({
      anchor: getCardAnchor(portfolio),
      highlightId: `portfolio-${portfolio.id}`,
      shouldScrollOnlyInvisible: true,
    })
    dispatch(trackActivity())
    changePortfoliosDisplaySettingsIO({ displaySettings: { portfolios } })
  }
}
