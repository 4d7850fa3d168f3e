import type { ClientAnswer } from '@/api'
import {
  getClient,
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getOwner,
  getQuestionnaire,
  isClientBusiness,
} from '@/store'
import { useDevFeatureToggle } from '../features/useDevFeatureToggle'
import { useAppSelector } from '../io/useAppSelector'
import { ageCode, turnoverCode } from './askedQuestions'

/**
 * The answers that a retake sends. The old questionnaire doesn't ask one of the questions: its answer is added here,
 * at the front.
 */
export const useQuestionnaireAnswers = ({ portfolioId }: { portfolioId: number }): ClientAnswer[] => {
  const asksAll = useDevFeatureToggle('new-questionnaire')
  const current = Object.values(useAppSelector(getCurrentAnswers))
  const questions = useAppSelector((state) => getQuestionnaire(state, portfolioId))
  const stored = useAppSelector((state) => getClientAnswersByPortfolio(state, portfolioId))
  const isBusiness = useAppSelector((state) => isClientBusiness(getClient(state)))
  const age = useAppSelector((state) => getOwner(state)?.age)

  const unasked = questions.find(({ code }) => code === (isBusiness ? turnoverCode : ageCode))
  if (asksAll || !unasked) return current
  const value =
    !isBusiness && age ? String(age) : stored.find(({ question_id }) => question_id === unasked.id)?.value
  // An answer without a value would count as out of date for ever, and force one retake after another.
  if (value === undefined || value === null) return current
  return [{ id: null, question_id: unasked.id, goal_id: portfolioId, answer_ids: [], value }, ...current]
}
