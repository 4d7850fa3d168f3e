import type { Point } from './Point'

/** Both control points and the end of a cubic curve. */
type Bend = [Point, Point, Point]

const getSlope = (from: Point, to: Point) => (to.x === from.x ? 0 : (to.y - from.y) / (to.x - from.x))

/** Of the curve at an inner point: flat at a highest or lowest one. */
const getTangent = (before: Point, point: Point, after: Point) => {
  const [left, right] = [getSlope(before, point), getSlope(point, after)]
  if (left * right <= 0) return 0
  const [leftWidth, rightWidth] = [point.x - before.x, after.x - point.x]
  const parabola = (left * rightWidth + right * leftWidth) / (leftWidth + rightWidth)
  return Math.sign(left) * Math.min(2 * Math.abs(left), 2 * Math.abs(right), Math.abs(parabola))
}

/** The monotone interpolation of Steffen (1990), one bend for each step between two points. */
export const getCurve = (points: readonly Point[]): Bend[] => {
  const tangents = points.map((point, index) => {
    const [before, after] = [points[index - 1], points[index + 1]]
    return before && after ? getTangent(before, point, after) : undefined
  })
  return points.slice(1).map((end, index) => {
    const start = points[index]!
    const slope = getSlope(start, end)
    const [first, second] = [tangents[index], tangents[index + 1]]
    // The ends of the line lean so that their bend is part of a parabola.
    const leave = first ?? (second === undefined ? slope : (3 * slope - second) / 2)
    const arrive = second ?? (first === undefined ? slope : (3 * slope - first) / 2)
    const third = (end.x - start.x) / 3
    return [
      { x: start.x + third, y: start.y + third * leave },
      { x: end.x - third, y: end.y - third * arrive },
      end,
    ]
  })
}
