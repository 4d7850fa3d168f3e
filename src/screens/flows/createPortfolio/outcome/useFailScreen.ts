/*
 * Tracks the visit to the failure screen and the way the client leaves it, and reports that way to
 * the journey.
 */
import { useAppStore, useFlowReport, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import { getPortfolio, getQuestionnaire } from '@/store'

export const useFailScreen = (portfolioId: number) => {
  const { getState } = useAppStore()
  const report = useFlowReport('ManagedPortfolioFailedScreen')

  // The step is the number of questionnaire entries held for the portfolio when the event fires: 7
  // entries give step 7.
  const track = (event: 'questionnaire_page_visit' | 'questionnaire_completed', more?: { text: string }) =>
    AnalyticService.trackEvent(event, {
      step: getQuestionnaire(getState(), portfolioId).length,
      step_description: 'sorry_cannot_invest',
      regulatory_type: getPortfolio(getState(), portfolioId)?.regulatory_type,
      version: 'default',
      ...more,
    })

  useOnFocus(() => track('questionnaire_page_visit'))

  // Tracks first, so the event describes the store as it stands before the journey moves on.
  const leave = (event: 'next' | 'cancel', text: string) => {
    track('questionnaire_completed', { text })
    report(event)
  }

  return {
    handleSubmit: () => leave('next', 'Retake questionnaire'),
    handleCancel: () => leave('cancel', 'Dashboard'),
  }
}
