import { getArcs, getSectorPath } from './arcs'
import { getCurve } from './curve'
import { getAreaPath, getClosedPath, getPath } from './paths'

const points = [
  { x: 0, y: 5 },
  { x: 10, y: 20 },
  { x: 20, y: 20 },
  { x: 40, y: 3 },
]

test.each([
  ['nothing', getPath([]), ''],
  ['nothing to fill', getAreaPath([]), ''],
  ['a place', getPath(points.slice(0, 1)), 'M0,5'],
  ['straight lines', getPath(points), 'M0,5L10,20L20,20L40,3'],
  ['the area down to the baseline', getAreaPath(points), 'M0,0L0,5L10,20L20,20L40,3L40,0Z'],
  [
    'the area down to a level',
    getClosedPath(points.slice(0, 2), { bottomOffset: 2 }),
    'M0,2L0,5L10,20L10,2Z',
  ],
])('%s', (_, path, expected) => expect(path).toBe(expected))

test('a curve stays between the two values that it joins', () => {
  const curve = getCurve(points)
  expect(curve.map(([, , end]) => end)).toEqual(points.slice(1))
  for (const [index, bend] of curve.entries()) {
    const ends = [points[index]!.y, points[index + 1]!.y]
    for (const { y } of bend) {
      expect(y).toBeGreaterThanOrEqual(Math.min(...ends))
      expect(y).toBeLessThanOrEqual(Math.max(...ends))
    }
  }
})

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
  const places = [...path.matchAll(/(-?[\d.]+),(-?[\d.]+)(?=[MALZ]|$)/g)].map(([place]) => place)
  return places.map((place, index) => [places[index - 1], place])
}

test.each([100, 99.9999])('a share of %d%% is drawn as a ring', (share) => {
  const [arc] = getArcs([share, 100 - share])
  const path = getSectorPath(arc!, 68, 8)
  expect(path.match(/A/g)).toHaveLength(4)
  for (const [from, to] of getArcEnds(path)) expect(from).not.toBe(to)
})
