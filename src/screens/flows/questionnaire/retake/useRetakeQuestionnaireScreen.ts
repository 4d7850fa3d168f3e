/*
 * Connects the pager with the request for a recommended preset and with the flow's reports. An
 * answer is held and the pager moves on; confirming asks for the preset and reports it with
 * 'next', while cancelling reports only 'cancel'.
 */
import type { Portfolio, Question } from '@/api'
import { useFlowReport, useQuestionnaireAnswers, useQuestionnaireIO } from '@/hooks'
import { useQuestionPager } from '../pager/useQuestionPager'
import type { Choice } from '../questions/QuestionProps'

export const useRetakeQuestionnaireScreen = (portfolio: Portfolio) => {
  const portfolioId = portfolio.id
  const report = useFlowReport('RetakeQuestionnaireScreen')
  const { isIO, recommendedPresetIO } = useQuestionnaireIO()
  const answers = useQuestionnaireAnswers({ portfolioId })
  const pager = useQuestionPager({
    portfolioId,
    pass: 'retake',
    // The review comes after the last question, so three questions make four steps.
    getSteps: (questions) => [...questions, 'review-answers'],
  })

  const handleAnswer = (question: Question, choice: Choice) => {
    pager.holdAnswer(question, choice)
    pager.goNext()
  }

  const handleConfirm = async () => {
    // After an error there is no report, so the flow isn't moved on from here.
    const { result, error } = await recommendedPresetIO({ portfolio, answers })
    // Null is reported too: the journey would otherwise keep the preset of the retake before.
    if (!error) report('next', { presetRecommendedId: result })
  }

  return { pager, isIO, handleAnswer, handleConfirm, handleCancel: () => report('cancel') }
}
