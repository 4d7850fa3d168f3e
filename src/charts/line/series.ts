/*
 * Prepares values and events for the charts: their range, their labels and the pairing of a date
 * with its event.
 */
import type { TradeEvent } from '@/api'
import { formatMoney } from '@/services'
import type { ChartEvent, SeriesPoint } from './types'

/** The lowest and the highest of the points; zero for none. */
export const getValueRange = (points: SeriesPoint[]) => {
  const values = points.map(({ value }) => value)
  // Without the check, an empty list would give Infinity and -Infinity.
  return values.length > 0 ? { min: Math.min(...values), max: Math.max(...values) } : { min: 0, max: 0 }
}

export const formatChartValue = (value: number) => formatMoney(value, { isFloat: true })

export const toChartEvents = (events: TradeEvent[] = []) =>
  events.map((item): ChartEvent<TradeEvent> => ({ date: item.date, item }))
