/*
 * Saves a portfolio's confirmed answers and moves on only when that has worked.
 */
import { useState } from 'react'
import { useAppSelector, useFlowReport, useQuestionnaire } from '@/hooks'
import { getClientAnswersByPortfolio } from '@/store'
import { lastPage, useRetakeEvents } from './useRetakeEvents'

export const useCorrectAnswersScreen = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('CorrectAnswersScreen')
  const answers = useAppSelector((state) => getClientAnswersByPortfolio(state, portfolioId))
  const { isIO, setPortfolioAnswers } = useQuestionnaire()
  // Once set it stays set, even while a retry runs, so the way to cancel doesn't vanish again.
  const [hasFailed, setHasFailed] = useState(false)
  useRetakeEvents(portfolioId, lastPage)

  /** The answers are saved again, so that the platform notes the day on which they were confirmed. */
  const handleContinue = async () => {
    // The answers come from the store as they stand; an error keeps the client on the screen.
    const { error } = await setPortfolioAnswers({ portfolioId, answers })
    if (error) setHasFailed(true)
    else report('next')
  }

  return { isIO, hasFailed, handleContinue, handleCancel: () => report('cancel') }
}
