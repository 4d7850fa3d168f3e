import type { ClientAnswer } from '@/api'
import { getCurrentAnswers, getQuestionnaire } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { getKnownValue, isAsked } from './askedQuestions'

/**
 * The answers that a retake sends. The old questionnaire doesn't ask one of the questions: its answer is added here,
 * at the front.
 */
export const useQuestionnaireAnswers = ({ portfolioId }: { portfolioId: number }): ClientAnswer[] => {
  const current = Object.values(useAppSelector(getCurrentAnswers))
  const unasked = useAppSelector((state) =>
    getQuestionnaire(state, portfolioId).find((question) => !isAsked(state, portfolioId, 'retake', question)),
  )
  const value = useAppSelector((state) => unasked && getKnownValue(state, portfolioId, unasked))
  if (!unasked || value === undefined) return current
  return [{ id: null, question_id: unasked.id, goal_id: portfolioId, answer_ids: [], value }, ...current]
}
