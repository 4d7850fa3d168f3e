/*
 * Gives a step one function that handles its answer from the event to the next step.
 */
import { useAppStore } from '@/hooks'
import { AnalyticService } from '@/services'
import type { QuickStartDraft } from '@/store'
import { getDraftQuickStart, PortfolioActions } from '@/store'
import type { AnalyticsParams } from './useQuickStartAnalytics'

export interface StepProps {
  onContinue: () => unknown
  analyticsParams: AnalyticsParams
  isSaving?: boolean
}

/** Tracks a step's answer, writes it into the draft and goes on. */
export const useStepAnswer = (event: string, { onContinue, analyticsParams }: StepProps) => {
  const { dispatch, getState } = useAppStore()
  return (tracked: AnalyticsParams, fields: Partial<QuickStartDraft>) => {
    // `tracked` is spread last, so the new answer replaces an older one under the same key in
    // `analyticsParams`.
    AnalyticService.trackEvent(event, { ...analyticsParams, ...tracked })
    // Must come before `onContinue`, since the next step becomes reachable only through this
    // answer. The draft is read at the time of the press and merged, so the other answers are
    // kept.
    dispatch(
      PortfolioActions.setDraftQuickStart({ quickStart: { ...getDraftQuickStart(getState()), ...fields } }),
    )
    return onContinue()
  }
}
