/*
 * Runs the first pass through the questionnaire. An answer is held in the store, sent, recorded
 * and followed by a page turn, without waiting for the sending to end. Confirming the list of
 * answers does wait: the sending must finish and the plan be prepared before the plan's page
 * opens. Saving the plan or cancelling leaves through a flow report.
 */
import { useState } from 'react'
import type { Portfolio, Question } from '@/api'
import { getAnswerTitles } from '@/components'
import { useFlowReport } from '@/hooks'
import { useQuestionPager } from '../pager/useQuestionPager'
import { useQuestionnaireReview } from '../plan/useQuestionnaireReview'
import type { Choice } from '../questions/QuestionProps'
import { useAnswerSending } from './useAnswerSending'
import type { InitialAnswer } from './useInitialQuestion'
import { useQuestionnaireEvents } from './useQuestionnaireEvents'

export const useQuestionnaireScreen = (portfolio: Portfolio) => {
  const { id: portfolioId, is_default_preset_used: isDefault } = portfolio
  const report = useFlowReport('QuestionnaireScreen')
  const { sendAnswer, sendAmount, finishSending } = useAnswerSending(portfolioId)
  const { fetching, reviewPortfolio } = useQuestionnaireReview()
  const pager = useQuestionPager({
    portfolioId,
    pass: 'first',
    // With a default preset there is nothing to ask, so the plan is the one page.
    getSteps: (questions) =>
      isDefault ? ['review-portfolio'] : ['elaboration', ...questions, 'review-answers', 'review-portfolio'],
  })
  const trackEnd = useQuestionnaireEvents(portfolio, pager)
  const [isConfirming, setIsConfirming] = useState(false)
  // Hides the plan's page while it shows the plan of earlier answers, so that no swipe leads there.
  const [isPlanOutdated, setIsPlanOutdated] = useState(false)

  // The choice goes into the store first, because `sendAnswer` is given just the question's id.
  const keep = (question: Question, choice: Choice) => {
    pager.holdAnswer(question, choice)
    sendAnswer(question.id)
  }
  // From here on the plan rests on older answers, so its page is hidden until the next successful
  // confirmation.
  const moveOn = (text: string) => {
    trackEnd(text)
    setIsPlanOutdated(true)
    pager.goNext()
  }

  const handleInitialAnswer = ({ amount, age }: InitialAnswer) => {
    // The age is recorded together with the amount, for example '40; 500'.
    if (age) keep(age.question, { answer_ids: [], value: age.value })
    sendAmount(amount)
    moveOn(age ? `${age.value}; ${amount}` : amount)
  }

  const handleAnswer = (question: Question, choice: Choice) => {
    keep(question, choice)
    moveOn(choice.value ?? getAnswerTitles(question, choice.answer_ids).join('; '))
  }

  /** The platform recommends by what it holds, so it must hold all that the client has just read. */
  const handleConfirm = async () => {
    trackEnd()
    setIsConfirming(true)
    // A failed sending skips the review. If either step fails, the client stays on the list of
    // answers and an outdated plan stays hidden.
    const hasPlan = (await finishSending()) && (await reviewPortfolio(portfolio))
    setIsConfirming(false)
    if (!hasPlan) return
    setIsPlanOutdated(false)
    pager.goNext()
  }

  // Filters just what the pager draws; the progress still counts the hidden page, so 'of 6'
  // doesn't change midway.
  const pages = pager.paging.pages.filter((step) => step !== 'review-portfolio' || !isPlanOutdated)
  return {
    pager: { ...pager, paging: { ...pager.paging, pages } },
    isWorking: isConfirming || fetching,
    handleInitialAnswer,
    handleAnswer,
    handleConfirm,
    handlePlanSaved: () => {
      trackEnd('Save and continue')
      report('next')
    },
    handleCancel: () => report('cancel'),
  }
}
