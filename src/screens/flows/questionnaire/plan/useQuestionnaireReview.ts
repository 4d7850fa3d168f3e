import { useEffect, useRef, useState } from 'react'
import type { Portfolio } from '@/api'
import { useFlowReport, useNotificationIO, useRecommendationIO } from '@/hooks'

/** Milliseconds for which the overlay stays after the recommendation, while the pager moves on under it. */
const overlayTime = 4000

/** Prepares the plan's page each time the client has confirmed their answers. */
export const useQuestionnaireReview = () => {
  const report = useFlowReport('QuestionnaireScreen')
  const { fetchRecommendationIO } = useRecommendationIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [fetching, setFetching] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  /** Answers whether there is a plan to show. */
  const reviewPortfolio = async ({ id: portfolioId }: Pick<Portfolio, 'id'>) => {
    clearTimeout(timer.current)
    setFetching(true)
    const { result: presetId, error } = await fetchRecommendationIO({ portfolioId })
    if (!error) fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
    if (presetId) {
      timer.current = setTimeout(() => setFetching(false), overlayTime)
      return true
    }
    setFetching(false)
    // A failed call doesn't mean that no portfolio suits the client.
    if (!error) report('FAILED')
    return false
  }

  return { fetching, reviewPortfolio }
}
