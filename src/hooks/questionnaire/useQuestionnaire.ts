import { useState } from 'react'
import type { ClientAnswer, IOResult, Portfolio } from '@/api'
import { waitForReload } from '@/services'
import type { QuestionnaireType } from '@/store'
import {
  fetchPortfolioIO,
  getCurrentAnswers,
  getPortfolio,
  isYearlyReviewTime,
  NetworkActions,
  QuestionnaireActions,
} from '@/store'
import { runInTurn } from '../io/runInTurn'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { useQuestionnaireIO } from './useQuestionnaireIO'

export const getQuestionnaireType = (portfolio: Portfolio): QuestionnaireType => ({
  manageType: portfolio.manage_type,
  regulatoryType: portfolio.regulatory_type,
  presetType: portfolio.preset_type,
})

/** A portfolio's answers as a whole. */
export const useQuestionnaire = () => {
  const { dispatch, getState } = useAppStore()
  const io = useQuestionnaireIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [isReloading, setIsReloading] = useState(false)

  const fetchPortfolioAnswers = async (
    { portfolioId, portfolioType }: { portfolioId: number; portfolioType: QuestionnaireType },
    load?: Load,
  ): Promise<IOResult<ClientAnswer[]>> => {
    const { error } = await io.fetchQuestionsIO({ portfolioType }, load)
    return error ? { error } : io.fetchPortfolioAnswersIO({ portfolioId }, load)
  }

  /**
   * Replaces all answers. The current ones stay until they are accepted, for the next try. Whoever leaves meanwhile can
   * give others: these then follow, and aren't mixed with the first.
   */
  const setPortfolioAnswers = ({
    portfolioId,
    answers,
  }: {
    portfolioId: number
    answers: ClientAnswer[]
  }): Promise<IOResult<ClientAnswer[]>> => {
    const given = getCurrentAnswers(getState())
    return runInTurn({ kind: 'questionnaire', subject: portfolioId }, async () => {
      const saved = await io.clientAnswersBatchIO({ goal_id: portfolioId, answers })
      if (saved.error) return saved
      // Reloads all panels, since one on the dashboard may have asked for this review.
      fetchPanelsIO()
      setIsReloading(true)
      // Without a toast for a failure, which would look as if the answers weren't saved. The portfolio's page tells
      // when it can't be loaded.
      await waitForReload(dispatch(fetchPortfolioIO.join({ portfolioId })))
      // The platform may take a moment to adapt the portfolio: its page then asks once more.
      if (isYearlyReviewTime(getPortfolio(getState(), portfolioId)))
        dispatch(NetworkActions.setFiguresOutdated({ portfolioIds: [portfolioId] }))
      if (getCurrentAnswers(getState()) === given) dispatch(QuestionnaireActions.deleteClientAnswers())
      setIsReloading(false)
      return saved
    })
  }

  return { isIO: io.isIO || isReloading, fetchPortfolioAnswers, setPortfolioAnswers }
}
