/*
 * Checks the numbers behind the percent bar, the ring and the stacked bars without drawing them.
 * usePercentChart calls no React hook, so it can run outside a component like getBars;
 * useDonutChart is run through renderHook.
 */
import { renderHook } from '@testing-library/react-native'
import { useDonutChart } from './donut/useDonutChart'
import { usePercentChart } from './percent/usePercentChart'
import { getBars } from './stackedBar/getBars'

const shares = (...values: number[]) => values.map((value, index) => ({ value, color: `color ${index}` }))

test.each([
  ['no share', shares(0, 0), 2, []],
  ['a share too small to see', shares(0.5), 2, [4]],
  ['a rest that stays empty', shares(60), 0, [180]],
  ['shares that fill the bar with their gaps', shares(50, 50), 2, [149, 149]],
  ['small shares that push the others together', shares(0.1, 99.9), 0, [3.95, 296.05]],
])('a bar with %s', (_, data, itemOffset, widths) => {
  const { values } = usePercentChart({ width: 300, data, itemOffset })
  expect(values.map((value) => Number(value.toFixed(2)))).toEqual(widths)
})

// What is missing from 100 takes a sector of its own, so 30 and 20 make three.
test.each([
  ['nothing', shares(), 1],
  ['a rest', shares(30, 20), 3],
  ['a whole share', shares(100), 1],
  ['more than the whole', shares(60, 50), 2],
])('a ring with %s', (_, data, sectors) => {
  const { result } = renderHook(() => useDonutChart({ width: 200, height: 136, data }))
  expect(result.current.paths).toHaveLength(sectors)
  expect(result.current.colors).toHaveLength(sectors)
  // The ring begins at 12 o'clock, and is as wide as the canvas is high.
  expect(result.current.paths[0]).toMatch(/^M0,-68A/)
})

test('bars share the width, and a few of them stand in the middle', () => {
  const size = { width: 400, height: 200 }
  // A lone slot is capped at 80 and starts at (400 - 80) / 2 = 160. One pixel of it stays free,
  // and 5 of 10 fills half of the height.
  const [first] = getBars([{ values: [5, 3] }], 10, size).bars
  expect(first).toEqual([
    { position: { x: 160, y: 0 }, size: { width: 79, height: 100 } },
    { position: { x: 160, y: 100 }, size: { width: 79, height: 60 } },
  ])
  // Twenty slots of 20 use up the width, so nothing is left to centre.
  const months = Array.from({ length: 20 }, () => ({ values: [1] }))
  const { slot, offset } = getBars(months, 0, size)
  expect([slot, offset]).toEqual([20, 0])
})
