import type { DisplaySettings, Portfolio } from '@/api'
import { useAppDispatch, useAppSelector, usePortfolioPropertiesIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getPortfolioTitle, PortfolioActions, trackActivity } from '@/store'
import type { Direction } from '../arrange'
import { moveEntry } from '../arrange'
import { usePointOut } from '../usePointOut'
import { getCardAnchor } from './getCardAnchor'

/** Moves the portfolio within its section, which holds all that the dashboard shows there, in its order. */
export const useMovePortfolio = (portfolio: Portfolio, section: Portfolio[]) => {
  const dispatch = useAppDispatch()
  const { changePortfoliosDisplaySettingsIO } = usePortfolioPropertiesIO()
  const pointOut = usePointOut()
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))

  return (direction: Direction) => {
    const portfolios: DisplaySettings['portfolios'] = {}
    const from = section.findIndex(({ id }) => id === portfolio.id)
    moveEntry(section, from, direction).forEach(({ id: portfolioId, display }, position) => {
      portfolios[portfolioId] = { position, is_hidden: display?.is_hidden }
      dispatch(
        PortfolioActions.setPortfolioDisplay({ portfolioId, portfolioDisplay: { ...display, position } }),
      )
    })
    NotificationService.showSuccess(`"${title}" is moved ${direction}`)
    pointOut({
      anchor: getCardAnchor(portfolio),
      highlightId: `portfolio-${portfolio.id}`,
      shouldScrollOnlyInvisible: true,
    })
    dispatch(trackActivity())
    changePortfoliosDisplaySettingsIO({ displaySettings: { portfolios } })
  }
}
