/*
 * Picks the figures that go with a chart: the lowest and highest value come from the plotted
 * points, the return in money and percent from the platform's stats for the chosen period.
 */
import type { SecurityHistory } from '@/api'
import type { PeriodType } from '@/store'
import { getStatisticKey } from '@/store'
import { getValueRange } from '../../../charts/line/series'
import type { SeriesPoint } from '../../../charts/line/types'

interface ChartFigures {
  values: SeriesPoint[]
  period: PeriodType
  stats?: SecurityHistory['stats']
}

export const useSecurityChart = ({ values, period, stats }: ChartFigures) => {
  const { min, max } = getValueRange(values)
  // Absent until the platform has told them.
  const { return_money: returnMoney, return_percent: returnPercent } = stats?.[getStatisticKey(period)] ?? {}
  return { min, max, returnMoney, returnPercent }
}
