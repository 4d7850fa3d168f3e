import { formatDate } from '@/services'
import type { Point } from '../Point'
import type { ChartEvent, SeriesPoint } from './types'

/** A point of the first series on whose day something happened. */
interface EventDot<Item = unknown> extends Point {
  index: number
  events: Item[]
}

interface Input<Item> {
  data?: SeriesPoint[][]
  events?: ChartEvent<Item>[]
  min?: number
  max?: number
  width?: number
  height?: number
}

/** Keeps a line at the bottom or the top in sight. */
const edge = 2

/** The day in local time. A text that is a plain day is used as it is, which is quicker. */
const getDay = (date: string) => (date.length === 10 ? date : formatDate(date, 'yyyy-MM-dd'))

const groupByDay = <Item>(events: ChartEvent<Item>[]) => {
  const days = new Map<string, Item[]>()
  for (const { date, item } of events) {
    const day = getDay(date)
    const items = days.get(day)
    if (items) items.push(item)
    else days.set(day, [item])
  }
  return days
}

const findFirst = (points: Point[], isBetter: (point: Point, best: Point) => boolean) =>
  points.reduce<Point | undefined>(
    (best, point) => (best && !isBetter(point, best) ? best : point),
    undefined,
  )

/** Where everything stands on a canvas of that size. */
export const getLineGeometry = <Item>({
  data = [],
  events = [],
  min = 0,
  max = 0,
  width = 0,
  height = 0,
}: Input<Item>) => {
  const longest = Math.max(0, ...data.map((series) => series.length))
  const step = width / Math.max(longest - 1, 1)
  const range = max - min
  const getY = (value: number) => Math.max(range ? ((value - min) / range) * (height - edge) : 0, edge)
  // A single value stands in the middle.
  const getStart = (series: SeriesPoint[]) => (series.length === 1 ? step / 2 : 0)
  const lines = data.map((series): Point[] =>
    series.map(({ value }, index) => ({ x: getStart(series) + index * step, y: getY(value) })),
  )

  const points = lines.flat()
  const highest = findFirst(points, (point, best) => point.y > best.y)
  const lowest = findFirst(points, (point, best) => point.y < best.y)
  const guides = [highest, lowest].flatMap((from) => (from ? [[from, { x: width, y: from.y }]] : []))

  const [first = []] = data
  const days = groupByDay(events)
  const eventDots = days.size
    ? first.flatMap(({ date }, index): EventDot<Item>[] => {
        const items = days.get(getDay(date))
        return items ? [{ ...lines[0]![index]!, index, events: items }] : []
      })
    : []

  return { lines, guides, eventDots, step, start: getStart(first), isOnlyOneValue: longest === 1 }
}
