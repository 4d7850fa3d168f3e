/*
 * Checks that values become SVG paths on a canvas of 200 by 100, with y counted from the bottom.
 */
import { useAreaChart as getPaths } from './useAreaChart'

const line = (...values: number[]) => values.map((y, x) => ({ x, y }))

test.each([
  ['a line spans the canvas', { data: [{ begin: line(150, 200, 250) }] }, 'M0,25L100,50L200,75'],
  ['what lies at or below the bottom stays in sight', { data: [{ begin: line(100, 0) }] }, 'M0,1L200,1'],
  ['an axis without a range', { data: [{ begin: line(100, 100) }], max: 100 }, 'M0,1L200,1'],
  [
    'a band goes out along one edge and back along the other',
    { data: [{ begin: line(150, 200), end: line(150, 300), isArea: true }] },
    expect.stringContaining('0,25L200,100L200,50L0,25'),
  ],
])('%s', (_, chart, path) => {
  // A case is spread last and so can replace `max`. On the usual range 150 lies a quarter of the
  // way from 100 to 300, hence 25.
  expect(getPaths({ min: 100, max: 300, width: 200, height: 100, ...chart }).paths).toEqual([path])
})
