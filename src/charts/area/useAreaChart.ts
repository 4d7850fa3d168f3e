import { getAreaPath, getPath } from '../paths'
import type { AreaPoint, AreaSeries } from './types'

interface Canvas {
  data?: AreaSeries[]
  min?: number
  max?: number
  width?: number
  height?: number
}

/** Pixels above the bottom edge, so that a line at the lowest value can be seen. */
const floor = 1

/** One path for each series. All lie on the steps of the first. */
export const useAreaChart = ({ data = [], min = 0, max = 0, width = 0, height = 0 }: Canvas) => {
  const range = max - min
  const step = Math.abs(width / Math.max((data[0]?.begin.length ?? 0) - 1, 1))
  const place = ({ x, y }: AreaPoint) => ({
    x: x * step,
    y: Math.max(range === 0 ? 0 : ((y - min) / range) * height, floor),
  })
  const paths = data.map(({ begin, end = [], isArea }) => {
    const points = [...begin, ...[...end].reverse()].map(place)
    return isArea ? getAreaPath(points) : getPath(points)
  })
  return { paths }
}
