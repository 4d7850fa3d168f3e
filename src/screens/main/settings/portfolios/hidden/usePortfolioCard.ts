/*
 * Gives a card its portfolio and title, and flips the portfolio's visibility both in the store and
 * by a request.
 */
import { useAppSelector, useAppStore, usePortfolioPropertiesIO } from '@/hooks'
import { getPortfolio, getPortfolioTitle, isHidden, PortfolioActions } from '@/store'

export const usePortfolioCard = (portfolioId: number) => {
  const { dispatch, getState } = useAppStore()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const portfolioTitle = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const { changePortfoliosDisplaySettingsIO } = usePortfolioPropertiesIO()

  const handleVisibilityToggle = () => {
    // Read at the press and not from the last render, so two quick presses flip it twice: shown,
    // then hidden again.
    const latest = getPortfolio(getState(), portfolioId)
    if (!latest) return
    // Without a position it goes to the end of its section.
    const portfolioDisplay = { ...latest.display, position: null, is_hidden: !isHidden(latest) }
    // The store changes before the request is sent, so the switch moves without waiting for an
    // answer.
    dispatch(PortfolioActions.setPortfolioDisplay({ portfolioId, portfolioDisplay }))
    changePortfoliosDisplaySettingsIO({
      displaySettings: { portfolios: { [portfolioId]: portfolioDisplay } },
    })
  }

  return { portfolio, portfolioTitle, handleVisibilityToggle }
}
