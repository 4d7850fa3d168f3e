import { useEffect, useRef, useState } from 'react'
import type { Decimal } from '@/api'
import { useAppStore, usePortfolio, useQuestionnaireIO } from '@/hooks'
import { getCurrentAnswers, QuestionnaireActions } from '@/store'
import { createOutbox } from './createOutbox'

/** Takes the answers and the amount to the platform while the client is on the next page. */
export const useAnswerSending = (portfolioId: number) => {
  const { dispatch, getState } = useAppStore()
  const { sendClientAnswerIO } = useQuestionnaireIO()
  const { updatePortfolio } = usePortfolio()
  const [outbox] = useState(createOutbox)

  // After the screen has closed, the answers in the store may be those of another questionnaire, and aren't sent.
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  const getHeld = (questionId: number) =>
    isOpen.current ? getCurrentAnswers(getState())[questionId] : undefined

  /** Sends the question's current answer, as it is when its turn comes. */
  const sendAnswer = (questionId: number) => {
    outbox.post(`question-${questionId}`, async (followsFailure) => {
      const clientAnswer = getHeld(questionId)
      if (!clientAnswer) return false
      const { result, error } = await sendClientAnswerIO({ clientAnswer, followsFailure })
      const held = getHeld(questionId)
      // Only the id is taken: the client may have chosen otherwise since.
      if (result && held)
        dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer: { ...held, id: result.id } }))
      return !error
    })
  }

  const sendAmount = (initial_deposit: Decimal) => {
    outbox.post('amount', async (followsFailure) => {
      if (!isOpen.current) return false
      const { error } = await updatePortfolio({
        portfolioId,
        data: { initial_deposit },
        showError: followsFailure,
      })
      return !error
    })
  }

  return { sendAnswer, sendAmount, finishSending: outbox.flush }
}
