import { dashboard } from '@/services'
import { getPortfolio } from '@/store'
import type { Journey } from '../engine'
import { createFlow, end, inOrder, open, portfolioAlone, resetTo, showAlone, withPortfolio } from '../engine'
import { pendingOrderPart, securityChoicePart } from '../parts'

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
          ? showAlone('DIYPortfolioUpdatedScreen', { portfolioId })
          : showAlone('DIYPortfolioCreatedScreen', { portfolioId }),
      ),
    },
    DIYPortfolioCreatedScreen: withPortfolio((portfolioId) => portfolioAlone(portfolioId)),
  },
})
