/*
 * Puts a new managed portfolio through its questionnaire. A FAILED report leads to the failure
 * screen, which leads back to the questionnaire for another try; otherwise the created screen
 * follows, and then the portfolio.
 */
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { end, inOrder, portfolioAlone, showAlone, tabAlone } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { getCancelTab } from './getCancelTab'

/**
 * The tab is ETFRangeScreen if `cancelScreen` names it, and DashboardScreen for another value or
 * none.
 */
const cancel = (journey: Journey) => inOrder(end, tabAlone(getCancelTab(journey)))

/**
 * Gives a handler rather than a step, so the portfolio id comes from the journey being answered.
 */
const show = (
  screen: 'QuestionnaireScreen' | 'ManagedPortfolioCreatedScreen' | 'ManagedPortfolioFailedScreen',
) => withPortfolio((portfolioId) => showAlone(screen, { portfolioId }))

/** The risk questionnaire of a new managed portfolio, and what comes of it. */
export const editManagedFlow = createFlow({
  name: 'portfolio-edit-managed',
  start: show('QuestionnaireScreen'),
  everywhere: { cancel },
  otherScreens: cancel,
  screens: {
    QuestionnaireScreen: {
      FAILED: show('ManagedPortfolioFailedScreen'),
      other: show('ManagedPortfolioCreatedScreen'),
    },
    ManagedPortfolioCreatedScreen: withPortfolio((portfolioId) => portfolioAlone(portfolioId)),
    ManagedPortfolioFailedScreen: show('QuestionnaireScreen'),
  },
})
