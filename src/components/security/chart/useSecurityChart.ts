import type { SecurityHistory } from '@/api'
import type { PeriodType } from '@/store'
import { statisticKeys } from '@/store'
import type { SeriesPoint } from '../../../charts/line/types'

interface ChartFigures {
  values: SeriesPoint[]
  period: PeriodType
  stats?: SecurityHistory['stats']
}

export const useSecurityChart = ({ values, period, stats }: ChartFigures) => {
  const heights = values.map(({ value }) => value)
  const [min, max] = heights.length ? [Math.min(...heights), Math.max(...heights)] : [0, 0]
  // Absent until the platform has told them.
  const { return_money: returnMoney, return_percent: returnPercent } =
    stats?.[statisticKeys[period] ?? 'max'] ?? {}
  return { min, max, returnMoney, returnPercent }
}
