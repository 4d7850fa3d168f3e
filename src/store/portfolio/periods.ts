import { format } from 'date-fns/format'
import { subMonths } from 'date-fns/subMonths'
import { subWeeks } from 'date-fns/subWeeks'
import { subYears } from 'date-fns/subYears'
import type { Day, Period } from '@/api'
import { BACKEND_DATE_FORMAT } from '@/services'

/** The period of a chart, and its place in the two lists below. */
export enum PeriodType {
  WEEK,
  MONTH,
  SIX_MONTHS,
  YEAR,
  MAX,
}

/** What the platform calls them. */
export const statisticKeys: Period[] = ['week', 'month', 'six_months', 'year', 'max']

export const getStatisticKey = (period: PeriodType) => statisticKeys[period] ?? 'max'

export const periodLabels = ['1W', '1M', '6M', '1Y', 'Max']

const getStart = (period: Exclude<PeriodType, PeriodType.MAX>, now: Date) => {
  switch (period) {
    case PeriodType.WEEK:
      return subWeeks(now, 1)
    case PeriodType.MONTH:
      return subMonths(now, 1)
    case PeriodType.SIX_MONTHS:
      return subMonths(now, 6)
    case PeriodType.YEAR:
      return subYears(now, 1)
  }
}

/** The points from the same calendar day one period ago on. */
export const filterDataByPeriod = <Point extends { date: Day }>(period: PeriodType, points: Point[]) => {
  if (period === PeriodType.MAX) return points
  // Days in this form compare as texts, which spares the charts thousands of dates.
  const firstDay = format(getStart(period, new Date()), BACKEND_DATE_FORMAT)
  return points.filter((point) => point.date >= firstDay)
}
