import { addDays } from 'date-fns/addDays'
import { format } from 'date-fns/format'
import type { SeriesPoint } from '@/charts'

const start = new Date(2021, 0, 1)

/** One value a day, the same at every start: a slow rise with ups and downs. */
export const getDailyValues = (days: number): SeriesPoint[] =>
  Array.from({ length: days }, (_, day) => ({
    date: format(addDays(start, day), 'yyyy-MM-dd'),
    value: 8000 + 3 * day + 900 * Math.sin(day / 90) + 250 * Math.sin(day / 11) + 90 * Math.sin(day * 1.7),
  }))
