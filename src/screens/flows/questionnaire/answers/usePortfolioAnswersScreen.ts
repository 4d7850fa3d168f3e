/*
 * Prepares the store for either a retake or a confirmation of the earlier answers, then reports
 * the choice.
 */
import { usePortfolioAnswersState } from '@/components'
import { isAsked, useAppStore, useFlowReport } from '@/hooks'
import { QuestionnaireActions } from '@/store'
import { useRetakeEvents } from './useRetakeEvents'

export const usePortfolioAnswersScreen = (portfolioId: number) => {
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('PortfolioAnswersScreen')
  const trackClick = useRetakeEvents(portfolioId, 'previous_questions_two_options_below')
  const { answers, ...known } = usePortfolioAnswersState(portfolioId)

  const handleUpdate = () => {
    // A retake starts without leftovers from an earlier questionnaire.
    dispatch(QuestionnaireActions.deleteClientAnswers())
    trackClick('Something has changed')
    report('next')
  }

  /** Stores the confirmed answers as if the client had given them in a retake. */
  const handleConfirm = () => {
    dispatch(QuestionnaireActions.deleteClientAnswers())
    // The state is read anew for each answer, so those stored earlier in the loop can count when
    // isAsked decides on a later one. Answers without a question are kept unconditionally.
    for (const clientAnswer of answers) {
      if (!clientAnswer.question || isAsked(getState(), portfolioId, 'retake', clientAnswer.question))
        dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer }))
    }
    trackClick('Answers are still correct')
    report('confirm')
  }

  return { ...known, handleUpdate, handleConfirm }
}
