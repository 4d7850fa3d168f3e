import { weakMapMemoize } from '@reduxjs/toolkit'
import type { Preset } from '@/api'
import { compare } from '@/services'
import type { PastPerformance, StoredPreset } from './state'

const firstYear = 2005

/**
 * Returns of each year from 2005 on, in percent, for the levels "Growth 1" to "Growth 10". Those of the levels
 * between are estimated from the outer two and from each level's best, worst and average.
 */
const yearly = [
  '6.29 2.98 7.33 2.41 6.76 3.51 2.05 2.55 4.55 3.68 0.69 5.07 1.40 -0.92 4.83 4.05 2.18 -7.21 5.34 4.26',
  '8.26 3.48 7.70 0.22 7.91 5.14 1.41 3.54 6.59 4.66 1.26 7.78 2.82 -1.04 6.78 4.99 4.21 -8.40 6.40 5.98',
  '10.66 3.81 7.89 -2.14 9.51 6.60 0.59 4.36 8.46 5.46 1.65 10.31 4.07 -1.33 8.55 5.74 6.05 -9.01 7.28 7.52',
  '12.53 4.10 8.03 -4.55 10.75 8.01 -0.28 5.13 10.27 6.21 2.00 13.47 5.27 -1.68 10.27 6.46 7.86 -10.07 8.11 9.01',
  '14.56 4.42 8.22 -6.92 12.03 9.46 -1.10 5.94 12.13 7.00 2.39 16.15 6.50 -1.98 12.04 7.21 9.70 -10.56 8.98 10.54',
  '16.36 4.51 8.17 -10.30 13.08 10.68 -2.16 6.53 13.76 7.56 2.54 18.59 7.52 -2.51 13.57 7.73 11.31 -7.36 9.63 11.84',
  '18.21 4.66 8.18 -11.01 14.18 11.95 -3.16 7.16 15.44 8.17 2.75 21.18 8.57 -2.99 15.16 8.30 12.97 -7.55 10.32 13.20',
  '20.22 4.97 8.35 -13.66 15.45 13.38 -4.00 7.96 17.28 8.96 3.13 23.48 9.80 -3.31 16.91 9.05 14.81 -7.58 11.18 14.72',
  '22.19 5.23 8.48 -16.52 16.67 14.77 -4.88 8.71 19.09 9.69 3.46 25.74 10.98 -3.66 18.62 9.74 16.59 -7.65 12.00 16.19',
  '24.42 5.75 8.86 -19.05 18.15 16.42 -5.51 9.72 21.14 10.68 4.04 27.72 12.42 -3.77 20.58 10.69 18.63 -7.47 13.07 17.92',
]

const averages = '3.17 3.91 4.69 5.38 6.11 6.78 7.45 8.13 8.74 9.29'.split(' ')

/** Of any twelve months, not only of a calendar year. */
const worstTwelveMonths = '-7.57 -8.40 -9.01 -10.07 -11.55 -14.70 -17.95 -20.83 -24.03 -26.76'.split(' ')

const toRow = (figures: string, at: number): PastPerformance => {
  const returns = figures.split(' ')
  const sorted = [...returns].sort(compare)
  return {
    yearly: Object.fromEntries(returns.map((figure, year) => [firstYear + year, figure])),
    best_year: sorted.at(-1)!,
    worst_year: sorted[0]!,
    average_annual_return: averages[at]!,
    worst_12m_period: worstTwelveMonths[at]!,
  }
}

const levels = yearly.map(toRow)

/** Title of a preset -> what it has returned. The ready-made ones follow every other growth level. */
export const pastPerformance: Record<string, PastPerformance | undefined> = Object.fromEntries([
  ...levels.map((row, at) => [`Growth ${at + 1}`, row]),
  ...[20, 40, 60, 80, 100].map((share) => [`Morrowfold ${share}% Equity`, levels[share / 10 - 1]]),
])

/** Gives the same list for the same answer, so that an unchanged one isn't stored again. */
export const withPastPerformance = weakMapMemoize((presets: Preset[]): StoredPreset[] =>
  presets.map((preset) => ({ ...preset, past_performance: pastPerformance[preset.title] })),
)
