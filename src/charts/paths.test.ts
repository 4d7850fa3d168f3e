/*
 * Checks the path texts and angles from `paths`. Straight shapes are compared as whole strings;
 * curves and rings are taken apart again, so that their properties count and not every digit.
 */
import { getArcs, getAreaPath, getClosedPath, getPath, getSectorPath } from './paths'

/**
 * Rises, stays level and falls, so that the curve test meets all three.
 */
const points = [
  { x: 0, y: 5 },
  { x: 10, y: 20 },
  { x: 20, y: 20 },
  { x: 40, y: 3 },
]

// The area texts follow the baseline to the right and come back along the points, which therefore
// appear in reverse.
test.each([
  ['nothing', getPath([]), ''],
  ['nothing to fill', getAreaPath([]), ''],
  ['a place', getPath(points.slice(0, 1)), 'M0,5Z'],
  ['straight lines', getPath(points), 'M0,5L10,20L20,20L40,3'],
  ['the area down to the baseline', getAreaPath(points), 'M0,0L10,0L20,0L40,0L40,3L20,20L10,20L0,5Z'],
  [
    'the area down to a level',
    getClosedPath(points.slice(0, 2), { bottomOffset: 2 }),
    'M0,2L10,2L10,20L0,5Z',
  ],
])('%s', (_, path, expected) => expect(path).toBe(expected))

test('a curve stays between the two values that it joins', () => {
  const bends = getPath(points, { smoothness: true })
    .split('C')
    .slice(1)
    .map((bend) => bend.split(',').map(Number))
  // Each bend has six numbers, two control points and then the end point, which must be the next
  // given point.
  expect(bends.map(([, , , , x, y]) => ({ x, y }))).toEqual(points.slice(1))
  // These are the heights of the two control points. A Bézier curve stays within the hull of its
  // four points, so checking them covers the whole bend.
  for (const [index, [, leaving, , arriving]] of bends.entries()) {
    const ends = [points[index]!.y, points[index + 1]!.y]
    for (const y of [leaving, arriving]) {
      expect(y).toBeGreaterThanOrEqual(Math.min(...ends))
      expect(y).toBeLessThanOrEqual(Math.max(...ends))
    }
  }
})

// Only 10 and 30 count towards the total of 40, hence a quarter and three quarters; 0 and -5 get
// empty arcs at the end.
test('shares follow each other in the order given', () => {
  const turns = getArcs([10, 30, 0, -5]).map(({ startAngle, endAngle }) => [startAngle, endAngle])
  const full = 2 * Math.PI
  expect(turns).toEqual([
    [0, full / 4],
    [full / 4, full],
    [full, full],
    [full, full],
  ])
  expect(getArcs([0, 0]).map((arc) => getSectorPath(arc, 68, 8))).toEqual(['', ''])
})

/** An arc that ends where it began draws nothing. */
const getArcEnds = (path: string) => {
  // The lookahead keeps the pair right before a command or the end, and so skips the radii and
  // flags of an arc.
  const places = [...path.matchAll(/(-?[\d.]+),(-?[\d.]+)(?=[MALZ]|$)/g)].map(([place]) => place)
  return places.map((place, index) => [places[index - 1], place])
}

// At radius 68, a share of 99.9999 leaves a gap of about 0.0004 pixels, below the 0.5 at which the
// ring is closed. A closed ring has four arcs, two halves outside and two inside.
test.each([100, 99.9999])('a share of %d%% is drawn as a ring', (share) => {
  const [arc] = getArcs([share, 100 - share])
  const path = getSectorPath(arc!, 68, 8)
  expect(path.match(/A/g)).toHaveLength(4)
  for (const [from, to] of getArcEnds(path)) expect(from).not.toBe(to)
})
