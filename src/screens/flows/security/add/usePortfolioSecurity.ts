/*
 * Tells the page how the ETF stands in the draft, and gives it the handlers that add or remove it.
 * Adding goes through the shared choice, which checks the portfolio first; removing changes the
 * draft at once. Both then report 'back' to the journey.
 */
import { useAppSelector, useAppStore, usePortfolioDraftSecurity } from '@/hooks'
import { NotificationService } from '@/services'
import { getDraftPortfolio, getPortfolio, getSecurity, isNew, PortfolioActions } from '@/store'
import type { Choice } from './useChoice'

/** No portfolio has this id. */
const none = 0

/** Adds the ETF to the draft of the page's own portfolio, or removes it. */
export const usePortfolioSecurity = ({ portfolioId, choice }: { portfolioId?: number; choice: Choice }) => {
  const { securityId } = choice
  const { dispatch, getState } = useAppStore()
  // A hook must be called on every render, so a page without a portfolio passes `none`.
  const { canDeleteSecurity } = usePortfolioDraftSecurity(portfolioId ?? none)
  // The draft is read without a portfolio's id, so a page that has none must not look into it.
  const entry = useAppSelector((state) =>
    portfolioId === undefined
      ? undefined
      : getDraftPortfolio(state).find(({ security_id }) => security_id === securityId),
  )
  // The ETF becomes the whole portfolio: nothing else may be in it yet.
  const isInvestNowVisible = useAppSelector(
    (state) =>
      (portfolioId === undefined || isNew(getPortfolio(state, portfolioId))) &&
      getDraftPortfolio(state).length === 0,
  )
  // Read from the store at the moment of the call, since the list may have changed since the
  // render.
  const isListed = () => getSecurity(getState(), securityId) !== undefined

  const handleAddToPortfolio = () =>
    portfolioId !== undefined &&
    choice.runIfEditable(portfolioId, () => isListed() && choice.addTo(getDraftPortfolio(getState()), 'back'))

  const handleRemoveFromPortfolio = () => {
    if (!isListed()) return
    NotificationService.showSuccess('ETF has been removed')
    dispatch(PortfolioActions.removeDraftSecurity({ securityId }))
    choice.report('back')
  }

  return {
    isInvestNowVisible,
    isAlreadyAdded: entry !== undefined,
    isRemovable: entry !== undefined && canDeleteSecurity(entry),
    handleAddToPortfolio,
    handleRemoveFromPortfolio,
  }
}
