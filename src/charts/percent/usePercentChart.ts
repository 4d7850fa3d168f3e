import type { Share } from '../Share'

const narrowest = 4

interface Input {
  width: number
  data: Share[]
  /** The gap between two segments. */
  itemOffset: number
}

/** The widths in pixels of the segments that are drawn, and their colours. */
export const usePercentChart = ({ width, data, itemOffset }: Input) => {
  const items = data.filter(({ value }) => value > 0)
  const widths = items.map(({ value }) => Math.max((width * value) / 100, narrowest))
  const total = widths.reduce((sum, item) => sum + item, 0)
  const room = width - (items.length - 1) * itemOffset
  // Narrow shares are drawn wider than they are; then all of them give way in proportion.
  const scale = total < room ? 1 : Math.max(room / total, 0)
  return { colors: items.map(({ color }) => color), values: widths.map((item) => item * scale) }
}
