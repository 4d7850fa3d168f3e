export {
  arePortfolioAnswersLoaded,
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getQuestionnaire,
} from './selectors'
export type { QuestionnaireType } from './slice'
export { QuestionnaireActions, reducer } from './slice'
