import type { Decimal, IncomePoint } from '@/api'
import { sum, toNumber } from '@/services'
import { filterDataByPeriod, PeriodType } from '@/store'
import type { Bar } from '../stackedBar/types'

/** One month's income. */
export interface IncomeBar extends Bar {
  date: string
  point: IncomePoint
}

export interface Income {
  data: IncomeBar[]
  /** Of the value axis. */
  max: number
  /** In the whole period. */
  paidValue: Decimal
}

/** One for each month that paid. */
const findPoints = (paid: IncomePoint[], period: PeriodType): IncomePoint[] => {
  // The last entry may have no date.
  const dated = paid.filter(({ date }) => date)
  const inPeriod = filterDataByPeriod(period, dated)
  const [latest, last] = [dated.at(-1), paid.at(-1)]
  if (inPeriod.length || period !== PeriodType.WEEK || !latest || !last) return inPeriod
  // A month's entry is older than the week that the platform adds up beside it.
  const { last_week_paid_out: paid_out = '0', paid_out_by_security } = last
  return [{ date: latest.date, paid_out, paid_out_by_security }]
}

/** `hasCard` tells which months have more to say. */
export const getIncomeBars = (
  paid: IncomePoint[],
  period: PeriodType,
  hasCard: (point: IncomePoint) => boolean,
): Income => {
  const points = findPoints(paid, period)
  const amounts = points.map(({ paid_out }) => toNumber(paid_out))
  return {
    data: points.map((point, index) => ({
      point,
      date: point.date,
      values: [amounts[index] ?? 0],
      showTooltip: hasCard(point),
    })),
    // Keeps the axis from 0 to 0.
    max: Math.max(...amounts, 0) || 0.1,
    paidValue: sum(points.map(({ paid_out }) => paid_out)),
  }
}
