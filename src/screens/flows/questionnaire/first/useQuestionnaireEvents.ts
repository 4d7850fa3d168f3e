/*
 * Turns the current page of the questionnaire into analytics events. The pager's index and page
 * name give the step and its description, the portfolio adds its own facts, and one inner function
 * sends both the visit and the completion.
 */
import type { Portfolio } from '@/api'
import { useAppSelector, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import { getPresetsByType } from '@/store'
import type { QuestionPaging } from '../pager/useQuestionPager'

/** Records each visit of a page, and gives the function that records its end. */
export const useQuestionnaireEvents = (
  portfolio: Portfolio,
  { index, paging, getQuestion }: QuestionPaging,
) => {
  const presets = useAppSelector((state) => getPresetsByType(state, 'GROWTH'))
  const { regulatory_type, preset_recommended, is_default_preset_used } = portfolio
  const isPlan = paging.page === 'review-portfolio'

  // The recommended preset is sent as its place in the growth list, not as its id: with ids 3, 5
  // and 9, a recommended 5 gives 1.
  const page = isPlan
    ? {
        step_description: 'you_selected_portfolio_preset',
        preset_recommended: preset_recommended ? presets.findIndex(({ id }) => id === preset_recommended) : 0,
      }
    : { step_description: index === 0 ? 'initial_question' : getQuestion(paging.page)?.code }

  // Compares with undefined, so an empty text is still sent.
  const track = (event: string, text?: string) => {
    if (is_default_preset_used) return
    AnalyticService.trackEvent(event, {
      step: index,
      ...page,
      regulatory_type,
      version: 'default',
      ...(text !== undefined && { text }),
    })
  }

  useOnFocus(() => track('questionnaire_page_visit'), index)

  return (text?: string) => track(isPlan ? 'questionnaire_completed' : 'questionnaire_step_completed', text)
}
