/*
 * Sorts the yearly returns of a preset newest first, and finds the years of its best and worst
 * figures.
 */
import type { Decimal } from '@/api'
import type { StoredPreset } from '@/store'

export interface PresetProps {
  preset?: Pick<StoredPreset, 'past_performance'> | null
}

export const usePastPerformance = ({ preset }: PresetProps) => {
  const figures = preset?.past_performance
  const sortedYearly = Object.entries(figures?.yearly ?? {}).sort(([one], [other]) => +other - +one)
  /** The earliest, if several years share the figure. */
  const findYear = (wanted?: Decimal) => sortedYearly.findLast(([, figure]) => figure === wanted)?.[0]
  // A figure that strictly equals none of the yearly ones leaves its year undefined.
  return { sortedYearly, bestYear: findYear(figures?.best_year), worstYear: findYear(figures?.worst_year) }
}
