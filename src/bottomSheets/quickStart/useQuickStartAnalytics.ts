/*
 * Collects the draft's answers, the preset's title and the manage type into string parameters for
 * analytics events, leaving out what is not known yet.
 */
import type { Manage } from '@/api'
import { useAppSelector } from '@/hooks'
import { getDraftQuickStart, getParameters, getPreset } from '@/store'
import type { StepType } from './useQuickStartSteps'

export type AnalyticsParams = Record<string, string>

/**
 * Weekday and day of the month are one step to analytics, just as both send the same
 * `sp_promoflow_day_choosed` event.
 */
export const getStepName = (type: StepType) => (type === 'date' ? 'day' : type)

/** What every event of the quick start tells, as far as it is known. */
export const useQuickStartAnalytics = ({ manageType }: { manageType: Manage }) => {
  const { day_of_month, start_day_week, frequency, amount } = useAppSelector(getDraftQuickStart)
  const preset = useAppSelector((state) => {
    const { presetId } = getParameters(state)
    return presetId ? getPreset(state, presetId)?.title : undefined
  })
  const known = { day: day_of_month || start_day_week, frequency, amount, preset, manage_type: manageType }
  // Empty values are dropped and the rest become strings: a draft with only day 15 gives `day` as
  // "15" and `manage_type`, with no key for the frequency, amount or preset.
  const analyticsParams: AnalyticsParams = Object.fromEntries(
    Object.entries(known).flatMap(([key, value]) => (value ? [[key, String(value)]] : [])),
  )
  return { analyticsParams }
}
