import type { Day } from '../../src/api/records/common'
import type { Preset, PresetPerformancePoint, Projection } from '../../src/api/records/portfolio'
import { addMonths, yearOf } from '../days'

const FIRST_MONTH: Day = '2004-03-01'
const INVESTED = 10_000

const monthOf = (day: Day) => Number(day.slice(5, 7))

const stocksOf = ({ preset_stocks }: Preset) => preset_stocks.reduce((total, { amount }) => total + amount, 0)

/** Years after the first month: the great fall, and how long it lasted. */
const CRISIS = { at: 4.9, width: 0.8 }

/** £10,000 since the first month that there are prices for. It grows by the preset's yearly return. */
export const performanceOf = (preset: Preset, today: Day): PresetPerformancePoint[] => {
  const months = 12 * (yearOf(today) - yearOf(FIRST_MONTH)) + monthOf(today) - monthOf(FIRST_MONTH)
  const swing = stocksOf(preset) / 100
  return Array.from({ length: months + 1 }, (_, month) => {
    const years = month / 12
    const trend = INVESTED * (1 + Number(preset.twr) / 100) ** years
    // The fall and the wave are 0 at either end, so that the yearly return comes out.
    const fall = 0.45 * Math.exp(-(((years - CRISIS.at) / CRISIS.width) ** 2))
    const wave = 0.07 * Math.sin((14 * Math.PI * month) / Math.max(months, 1))
    return {
      value_date: addMonths(FIRST_MONTH, month),
      balance: (trend * (1 + swing * (wave - fall))).toFixed(2),
    }
  })
}

/** How much of the best expected yearly return each line gets. */
const LINES = { 5: 1, 25: 0.7, 75: 0.3, 95: -0.1 }

/** In percent a year. */
const bestReturn = (preset: Preset) => 3 + (6 * stocksOf(preset)) / 98

interface Plan {
  deposit: number
  monthly: number
  /** In years. */
  term: number
}

const grow = ({ deposit, monthly }: Plan, yearlyPercent: number, years: number) => {
  const rate = (1 + yearlyPercent / 100) ** (1 / 12)
  const growth = rate ** (12 * years)
  return deposit * growth + monthly * rate * ((growth - 1) / (rate - 1))
}

export const projectionOf = (preset: Preset, plan: Plan): Projection => {
  const line = (valueAt: (years: number) => number) =>
    Array.from({ length: plan.term + 1 }, (_, x) => ({ x, y: Number(valueAt(x).toFixed(2)) }))
  const best = bestReturn(preset)
  const data: Projection['data'] = {
    5: line((years) => grow(plan, best * LINES[5], years)),
    25: line((years) => grow(plan, best * LINES[25], years)),
    75: line((years) => grow(plan, best * LINES[75], years)),
    95: line((years) => grow(plan, best * LINES[95], years)),
    contributions: line((years) => plan.deposit + 12 * plan.monthly * years),
  }
  const values = Object.values(data).flatMap((points) => points.map(({ y }) => y))
  return { data, min_y: Math.min(...values), max_y: Math.max(...values) }
}
