import { checkQuestionnaireUpdated } from '@/hooks'
import { arePortfolioAnswersLoaded, getClientAnswersByPortfolio } from '@/store'
import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import {
  beginRetake,
  retakeQuestionnairePart,
  showProjections,
  withoutAnswers,
} from '../parts/retakeQuestionnairePart'

/** The risk questionnaire of one portfolio, at the client's wish. */
export const retakeQuestionnaireFlow = createFlow({
  name: 'portfolio-retake-questionnaire',
  needs: ['portfolios'],
  startsMidway: true,
  start: withPortfolio((portfolioId, { state }) => {
    // Answers that aren't loaded may be fine: their page loads them.
    const isOutdated =
      arePortfolioAnswersLoaded(state, portfolioId) &&
      checkQuestionnaireUpdated(getClientAnswersByPortfolio(state, portfolioId))
    return withoutAnswers(
      isOutdated ? beginRetake(portfolioId, state) : open('PortfolioAnswersScreen', { portfolioId }),
    )
  }),
  screens: retakeQuestionnairePart,
  everywhere: { cancel: showProjections },
})
