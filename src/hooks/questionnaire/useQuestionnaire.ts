import { useState } from 'react'
import type { ClientAnswer, IOResult, Portfolio } from '@/api'
import { waitForReload } from '@/services'
import type { QuestionnaireType } from '@/store'
import { fetchPortfolioIO, QuestionnaireActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { useQuestionnaireIO } from './useQuestionnaireIO'

export const getQuestionnaireType = (portfolio: Portfolio): QuestionnaireType => ({
  manageType: portfolio.manage_type,
  regulatoryType: portfolio.regulatory_type,
  presetType: portfolio.preset_type,
})

/** A portfolio's answers as a whole. */
export const useQuestionnaire = () => {
  const { dispatch } = useAppStore()
  const io = useQuestionnaireIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [isReloading, setIsReloading] = useState(false)

  const fetchPortfolioAnswers = async ({
    portfolioId,
    portfolioType,
  }: {
    portfolioId: number
    portfolioType: QuestionnaireType
  }): Promise<IOResult<ClientAnswer[]>> => {
    const { error } = await io.fetchQuestionsIO({ portfolioType })
    return error ? { error } : io.fetchPortfolioAnswersIO({ portfolioId })
  }

  /**
   * The batch alone decides, and replaces the stored answers by itself: deleted first, they would be lost whenever it
   * fails. Until it is accepted the current answers stay, for the next try.
   */
  const setPortfolioAnswers = async ({
    portfolioId,
    answers,
  }: {
    portfolioId: number
    answers: ClientAnswer[]
  }): Promise<IOResult<ClientAnswer[]>> => {
    const saved = await io.clientAnswersBatchIO({ goal_id: portfolioId, answers })
    if (saved.error) return saved
    // The dashboard may have asked for this review.
    fetchPanelsIO({}, { showError: false })
    setIsReloading(true)
    // In silence: a toast would deny the answers. The portfolio's page tells when it can't be loaded.
    await waitForReload(dispatch(fetchPortfolioIO.join({ portfolioId })))
    dispatch(QuestionnaireActions.deleteClientAnswers())
    setIsReloading(false)
    return saved
  }

  return { isIO: io.isIO || isReloading, fetchPortfolioAnswers, setPortfolioAnswers }
}
