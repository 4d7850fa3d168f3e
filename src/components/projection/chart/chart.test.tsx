import { fireEvent, render, screen } from '@testing-library/react-native'
import type { Projection } from '@/api'
import { GrowthProjectionChart } from './GrowthProjectionChart'
import { getBounds } from './getBounds'
import { getLegend, LegendViewType } from './getLegend'

const to = (y: number) => [
  { x: 0, y: 10_000 },
  { x: 1, y },
]
const projection: Projection = {
  data: { 5: to(15_000), 25: to(13_000), 75: to(11_000), 95: to(9000), contributions: to(10_000) },
  min_y: 9000,
  max_y: 15_000,
}

test.each([
  [4000, 5000, 3900, 5500],
  [4000, 7000, 3900, 7700],
  [1000, 18_000, 0, 20_000],
  [0, 0, 0, 0],
  // The nearest round top would lie under the data.
  [100, 130, 0, 200],
  [20, 40, 0, 100],
])('values from %d to %d get an axis from %d to %d', (lowest, highest, min, max) => {
  expect(getBounds(lowest, highest)).toEqual({ min, max })
})

test('the legend tells where the bands end, in pounds or as gains', () => {
  render(<GrowthProjectionChart projection={projection} duration={1} target={12_000} />)
  for (const text of ['over £15,000', '£13,000 to £15,000', '£11,000 to £13,000', '£9,000 to £11,000'])
    expect(screen.getByText(text)).toBeTruthy()

  fireEvent.press(screen.getByText('%'))
  for (const text of ['over +50%', '+10% to +30%', 'under -10%', '£10,000', '£12,000'])
    expect(screen.getByText(text)).toBeTruthy()
})

test('there is no gain over nothing', () => {
  const { exceptional, contributions } = getLegend({ 5: to(900) }, LegendViewType.PERCENT)
  expect([exceptional, contributions]).toEqual(['over ', '£0'])
})

test.each([
  [0, false],
  [13_000, false],
  [13_001, true],
])('a target of %d is off track: %s', (target, isOffTrack) => {
  render(<GrowthProjectionChart projection={projection} duration={1} target={target} />)
  expect(screen.queryByText('Portfolio is off track to target of £13,001') !== null).toBe(isOffTrack)
  expect(screen.queryAllByText(/off track/)).toHaveLength(Number(isOffTrack))
  expect(screen.queryAllByText('Target')).toHaveLength(target ? 1 : 0)
})

test('without a projection it asks for an investment', () => {
  render(<GrowthProjectionChart projection={null} duration={10} />)
  expect(screen.getByText('Please, enter your initial investment')).toBeTruthy()
  expect(screen.queryByText('Expected')).toBeNull()
})
