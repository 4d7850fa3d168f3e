import { compare } from '@/services'
import { aPreset } from '@/testing'
import { pastPerformance, withPastPerformance } from './pastPerformance'

test.each(Object.entries(pastPerformance))(
  '%s names its best and worst year as the list writes them',
  (_, row) => {
    const figures = Object.values(row!.yearly)
    expect(Object.keys(row!.yearly)).toHaveLength(20)
    expect(figures.filter((figure) => compare(figure, row!.best_year) >= 0)).toEqual([row!.best_year])
    expect(figures.filter((figure) => compare(figure, row!.worst_year) <= 0)).toEqual([row!.worst_year])
    expect(compare(row!.worst_12m_period, row!.worst_year)).toBeLessThanOrEqual(0)
  },
)

test.each([
  ['Growth 10', { best_year: '27.72', worst_year: '-19.05', average_annual_return: '9.29' }],
  ['Morrowfold 60% Equity', pastPerformance['Growth 6']],
  ['growth 6', undefined],
])('the preset "%s" gets its row by its exact title', (title, row) => {
  const presets = [aPreset({ title })]
  const { past_performance } = withPastPerformance(presets)[0]!
  expect(withPastPerformance(presets)).toBe(withPastPerformance(presets))
  if (row) expect(past_performance).toMatchObject(row)
  else expect(past_performance).toBeUndefined()
})
