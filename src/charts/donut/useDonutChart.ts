import { useTheme } from '@/theme'
import type { Size } from '../Chart'
import { getArcs, getSectorPath } from '../paths'
import type { Share } from '../Share'

const thickness = 8
/** Smaller shares could not be seen. */
const smallest = 1.25

/** The sectors of the ring; what the shares leave of it is an empty track. */
export const useDonutChart = ({ width, height, data }: Size & { data: Share[] }) => {
  const { primarySurface10 } = useTheme().theme.colors
  const items = data.map(({ value, color }) => ({ color, value: value > 0 ? Math.max(value, smallest) : 0 }))
  const rest = 100 - items.reduce((sum, { value }) => sum + value, 0)
  if (rest > 0) items.push({ value: rest, color: primarySurface10 })
  const radius = Math.min(width, height) / 2
  const arcs = getArcs(items, ({ value }) => value)
  return {
    paths: arcs.map((arc) => getSectorPath(arc, radius, thickness)),
    colors: items.map(({ color }) => color),
  }
}
