import type { ClientAnswer, Question } from '@/api'
import { createAppSelector, getId } from '../createAppSelector'
import { getPortfolio } from '../portfolio/selectors'
import type { RootState } from '../types'
import { getKind } from './slice'

/** An answer with its question, where the questionnaire still asks it. */
interface AnsweredQuestion extends ClientAnswer {
  question?: Question
}

const noQuestions: Question[] = []
const noAnswers: AnsweredQuestion[] = []

/** The questions for portfolios of this one's kind. */
export const getQuestionnaire = (state: RootState, portfolioId: number) => {
  const portfolio = getPortfolio(state, portfolioId)
  if (!portfolio) return noQuestions
  const kind = getKind({
    manageType: portfolio.manage_type,
    regulatoryType: portfolio.regulatory_type,
    presetType: portfolio.preset_type,
  })
  return state.questionnaire.content[kind]?.questions ?? noQuestions
}

/** The answers that the platform holds for a portfolio, by question id. */
export const getClientAnswersByPortfolio = createAppSelector(
  [({ questionnaire }, id: number) => questionnaire.portfolioAnswers[id], getQuestionnaire, getId],
  (answers, questions, portfolioId) =>
    answers
      ? Object.values(answers).map((answer): AnsweredQuestion => {
          const question = questions.find(({ id }) => id === answer.question_id)
          const answer_ids = question?.type === 'TEXT' ? [] : answer.answer_ids
          return { ...answer, answer_ids, goal_id: portfolioId, question }
        })
      : noAnswers,
)

/**
 * Whether it is known which answers the portfolio has, if any. The questions must be there too: without them the
 * answers mean nothing.
 */
export const arePortfolioAnswersLoaded = (state: RootState, portfolioId: number) =>
  state.questionnaire.portfolioAnswers[portfolioId] !== undefined &&
  getQuestionnaire(state, portfolioId).length > 0

export const getCurrentAnswers = ({ questionnaire }: RootState) => questionnaire.currentAnswers
