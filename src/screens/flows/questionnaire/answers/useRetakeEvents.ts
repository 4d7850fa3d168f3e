import { useAppSelector, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import { getPortfolio } from '@/store'

/** The name that the analytics know the last page by, whichever it is. */
export const lastPage = 'which_instruments_invested_in_before_result'

/** Records each visit of a page round the retake, and gives the function that records a press there. */
export const useRetakeEvents = (portfolioId: number, step_description: string) => {
  const regulatory_type = useAppSelector((state) => getPortfolio(state, portfolioId)?.regulatory_type)
  const page = { step_description, regulatory_type, version: 'default' }

  useOnFocus(() => AnalyticService.trackEvent('retake_questionnaire_page_visit', page))

  return (text: string) => AnalyticService.trackEvent('retake_questionnaire_page_click', { ...page, text })
}
