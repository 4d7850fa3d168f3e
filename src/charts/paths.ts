import { getCurve } from './curve'
import type { Point } from './Point'

interface LineOptions {
  /** A curve through every point that never overshoots the highest or lowest one. */
  smoothness?: boolean
}

/** Hundredths of a pixel are finer than any screen; more digits only make longer texts. */
export const write = (...numbers: number[]) => numbers.map((number) => Math.round(number * 100) / 100).join()

const getSegments = (points: readonly Point[], { smoothness = false }: LineOptions) =>
  smoothness
    ? getCurve(points).map(([from, to, end]) => `C${write(from.x, from.y, to.x, to.y, end.x, end.y)}`)
    : points.slice(1).map(({ x, y }) => `L${write(x, y)}`)

export const getPath = (points: readonly Point[], options: LineOptions = {}) => {
  const [first] = points
  return first ? `M${write(first.x, first.y)}${getSegments(points, options).join('')}` : ''
}

/** The area between the line through the points and the level `bottomOffset`. */
export const getClosedPath = (
  points: readonly Point[],
  { bottomOffset = 0, ...options }: LineOptions & { bottomOffset?: number } = {},
) => {
  const [first, last] = [points[0], points.at(-1)]
  if (!first || !last) return ''
  const line = `L${getPath(points, options).slice(1)}`
  return `M${write(first.x, bottomOffset)}${line}L${write(last.x, bottomOffset)}Z`
}

/** A band too: its lower edge from left to right, then its upper edge back. */
export const getAreaPath = (points: readonly Point[]) => getClosedPath(points)
