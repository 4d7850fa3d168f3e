import type { PieArcDatum } from 'd3-shape'
import { arc, area, curveLinear, curveMonotoneX, line, pie } from 'd3-shape'
import type { Point } from './Point'

interface LineOptions {
  /** A curve through every point that never overshoots the highest or lowest one. */
  smoothness?: boolean
}

/** Hundredths of a pixel are finer than any screen; more digits only make longer texts. */
const digits = 2
const fullTurn = 2 * Math.PI
/** In pixels. The two ends of an arc that lie closer than this no longer tell where its centre is. */
const narrowestGap = 0.5

const getX = ({ x }: Point) => x
const getY = ({ y }: Point) => y
const getCurve = ({ smoothness }: LineOptions) => (smoothness ? curveMonotoneX : curveLinear)

export const getPath = (points: readonly Point[], options: LineOptions = {}) =>
  line(getX, getY).curve(getCurve(options)).digits(digits)(points) ?? ''

/** The area between the line through the points and the level `bottomOffset`. */
export const getClosedPath = (
  points: readonly Point[],
  { bottomOffset = 0, ...options }: LineOptions & { bottomOffset?: number } = {},
) => area(getX, getY, bottomOffset).curve(getCurve(options)).digits(digits)(points) ?? ''

/** The area under a line, or a band, given as its lower edge from left to right and its upper edge back. */
export const getAreaPath = (points: readonly Point[]) => getClosedPath(points)

/** Shares the full turn between the values above 0, in the order of the items, clockwise from 12 o'clock. */
export const getArcs = <Item>(items: readonly Item[], getValue: (item: Item) => number = Number) =>
  pie<Item>().value(getValue).sort(null)([...items])

/** The part of a ring around the origin between the angles of the arc. */
export const getSectorPath = (
  { startAngle, endAngle }: Pick<PieArcDatum<unknown>, 'startAngle' | 'endAngle'>,
  radius: number,
  thickness: number,
) => {
  if (endAngle <= startAngle || radius <= 0) return ''
  const isWhole = (fullTurn - (endAngle - startAngle)) * radius < narrowestGap
  return (
    arc()({
      startAngle,
      endAngle: isWhole ? startAngle + fullTurn : endAngle,
      innerRadius: Math.max(radius - thickness, 0),
      outerRadius: radius,
    }) ?? ''
  )
}
