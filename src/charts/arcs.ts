import { write } from './paths'

/** In radians, clockwise from 12 o'clock. */
export interface Arc<Item = unknown> {
  data: Item
  value: number
  index: number
  startAngle: number
  endAngle: number
}

const fullTurn = 2 * Math.PI

/** Shares the full turn between the values above 0, in the order of the items. */
export const getArcs = <Item>(
  items: readonly Item[],
  getValue: (item: Item) => number = Number,
): Arc<Item>[] => {
  const values = items.map(getValue)
  const total = values.reduce((sum, value) => sum + Math.max(value, 0), 0)
  let reached = 0
  return items.map((data, index) => {
    const value = values[index]!
    const startAngle = total && (reached / total) * fullTurn
    reached += Math.max(value, 0)
    return { data, value, index, startAngle, endAngle: total && (reached / total) * fullTurn }
  })
}

const getPosition = (angle: number, radius: number) =>
  write(radius * Math.sin(angle), -radius * Math.cos(angle))

const getTurn = (from: number, to: number, radius: number) => {
  const sweep = to > from ? 1 : 0
  // In two halves: an arc that ends where it began, as a whole share does, would draw nothing.
  return [(from + to) / 2, to]
    .map((angle) => `A${write(radius, radius)},0,0,${sweep},${getPosition(angle, radius)}`)
    .join('')
}

/** The part of a ring around the origin between the angles of the arc. */
export const getSectorPath = (
  { startAngle, endAngle }: Pick<Arc, 'startAngle' | 'endAngle'>,
  radius: number,
  thickness: number,
) => {
  if (endAngle <= startAngle || radius <= 0) return ''
  const inner = Math.max(radius - thickness, 0)
  return [
    `M${getPosition(startAngle, radius)}${getTurn(startAngle, endAngle, radius)}`,
    `L${getPosition(endAngle, inner)}${inner ? getTurn(endAngle, startAngle, inner) : ''}Z`,
  ].join('')
}
