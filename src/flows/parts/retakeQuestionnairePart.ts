/*
 * Takes a client from the answers of a managed portfolio to a result, then to the portfolio's
 * projections. Confirmed answers skip the questions; others pass through them, and the reported
 * `presetRecommendedId` goes into the result. The table doesn't delete answers itself: a journey
 * that needs this wraps its step in `withoutAnswers`.
 */
import type { RootState } from '@/store'
import { getDevFeature, getPortfolio, QuestionnaireActions } from '@/store'
import type { FlowTable } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { dispatch, inOrder, open, portfolioAlone, showAbovePortfolio } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/**
 * Deletes the current answers first. They are shared by all portfolios, and may be left from a questionnaire that was
 * given up.
 */
export const withoutAnswers = (step: Step) =>
  inOrder(dispatch(QuestionnaireActions.deleteClientAnswers()), step)

/**
 * Both ways meet at the questions: the introduction is opened without parameters, and its report
 * leads to RetakeQuestionnaireScreen with the journey's portfolio.
 */
export const beginRetake = (portfolioId: number, state: RootState) =>
  getDevFeature(state, 'new-questionnaire')
    ? open('InitQuestionnaireScreen')
    : open('RetakeQuestionnaireScreen', { portfolioId })

export const showProjections = withPortfolio((portfolioId) =>
  portfolioAlone(portfolioId, { defaultManagedTab: 'projections' }),
)

const showQuestions = withPortfolio((portfolioId) => open('RetakeQuestionnaireScreen', { portfolioId }))

/**
 * A missing recommendation is passed on as it is, null or undefined, so the result screen still
 * opens.
 */
const showResult = (portfolioId: number, presetRecommendedId?: number | null) =>
  showAbovePortfolio(portfolioId, 'QuestionnaireResultScreen', { portfolioId, presetRecommendedId })

/** From the stored answers of a managed portfolio to new or confirmed ones. */
export const retakeQuestionnairePart = {
  PortfolioAnswersScreen: {
    confirm: withPortfolio((portfolioId, { state }) => {
      const portfolio = getPortfolio(state, portfolioId)
      // With preset 4, a recommended 4 confirms the answers, while a recommended 6 shows the
      // result with 6. A portfolio that isn't found or has no preset also counts as confirmed.
      return !portfolio?.preset || portfolio.preset_recommended === portfolio.preset
        ? open('CorrectAnswersScreen', { portfolioId })
        : showResult(portfolioId, portfolio.preset_recommended)
    }),
    other: withPortfolio((portfolioId, { state }) => beginRetake(portfolioId, state)),
  },
  InitQuestionnaireScreen: showQuestions,
  RetakeQuestionnaireScreen: withPortfolio((portfolioId, { parameters: { presetRecommendedId } }) =>
    showResult(portfolioId, presetRecommendedId),
  ),
  QuestionnaireResultScreen: {
    details: showQuestions,
    support: open('SupportScreen'),
    other: showProjections,
  },
  CorrectAnswersScreen: showProjections,
  SupportScreen: showProjections,
} satisfies FlowTable
