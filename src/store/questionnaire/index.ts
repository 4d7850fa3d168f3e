export type { AnsweredQuestion } from './selectors'
export {
  arePortfolioAnswersLoaded,
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getQuestionnaire,
} from './selectors'
export type { AnswerMap, Questionnaire, QuestionnaireState, QuestionnaireType } from './slice'
export { QuestionnaireActions, reducer } from './slice'
