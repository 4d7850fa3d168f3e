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

/** One point for each month of the period that paid. */
const findPoints = (paid: IncomePoint[], period: PeriodType): IncomePoint[] => {
  // The last entry may have no date.
  const dated = paid.filter(({ date }) => date)
  const inPeriod = filterDataByPeriod(period, dated)
  const [latest, last] = [dated.at(-1), paid.at(-1)]
  if (inPeriod.length || period !== PeriodType.WEEK || !latest || !last) return inPeriod
  // Entries are monthly, so the last week may have none: the platform gives its sum in the last entry.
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
    // Without any income the axis still needs a range.
    max: Math.max(...amounts, 0) || 0.1,
    paidValue: sum(points.map(({ paid_out }) => paid_out)),
  }
}
