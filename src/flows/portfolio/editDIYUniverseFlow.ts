/*
 * Leads from the list of ETFs through the review to a closing screen. Which one depends on the
 * stored portfolio: a completed one gets the updated screen above itself, anything else the
 * created screen. Cancelling, or a report from a screen without an entry, leaves the editing.
 */
import { dashboard } from '@/services'
import { getPortfolio } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { end, inOrder, open, portfolioAlone, resetTo, showAbovePortfolio, showAlone } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { pendingOrderPart } from '../parts/pendingOrderPart'
import { securityChoicePart } from '../parts/securityChoicePart'

/**
 * Both conditions are needed for the portfolio: 'PortfolioScreen' with id 12 lands on portfolio
 * 12, but without an id there is none to show, so the dashboard opens instead.
 */
const cancel = ({ parameters: { cancelScreen, portfolioId } }: Journey) =>
  inOrder(
    end,
    cancelScreen === 'PortfolioScreen' && portfolioId !== undefined
      ? portfolioAlone(portfolioId)
      : resetTo(dashboard),
  )

/** More ETFs for a DIY portfolio, or the first ones of a new one. */
export const editDIYUniverseFlow = createFlow({
  name: 'portfolio-edit-diy-universe',
  needs: ['portfolios'],
  start: withPortfolio((portfolioId) => open('SecurityUniverseScreen', { portfolioId })),
  everywhere: { cancel },
  otherScreens: cancel,
  screens: {
    ...pendingOrderPart,
    ...securityChoicePart,
    DIYPortfolioReviewScreen: {
      ...securityChoicePart.DIYPortfolioReviewScreen,
      other: withPortfolio((portfolioId, { state }) =>
        getPortfolio(state, portfolioId)?.completed
          ? showAbovePortfolio(portfolioId, 'DIYPortfolioUpdatedScreen', { portfolioId })
          : showAlone('DIYPortfolioCreatedScreen', { portfolioId }),
      ),
    },
    DIYPortfolioCreatedScreen: withPortfolio((portfolioId) => portfolioAlone(portfolioId)),
  },
})
