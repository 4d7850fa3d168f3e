/*
 * Draws one sample preset and one without a past, and compares the texts in the order they stand
 * on screen.
 */
import { render, screen } from '@testing-library/react-native'
import { LightColors } from '@/theme'
import { PastPerformance } from './PastPerformance'

test('the years stand newest first, and the earliest of two best ones is named', () => {
  const past_performance = {
    yearly: { 2023: '7.33', 2021: '7.33', 2024: '0', 2022: '-0.92' },
    best_year: '7.33',
    worst_year: '-0.92',
    average_annual_return: '3.40',
    worst_12m_period: '-7.57',
  }
  render(<PastPerformance preset={{ past_performance }} />)
  const read = (pattern: RegExp) => screen.getAllByText(pattern).map(({ props }) => props.children)

  expect(read(/^\d{4}$/)).toEqual(['2024', '2023', '2022', '2021'])
  expect(read(/ year, /)).toEqual(['Best year, 2021', 'Worst year, 2022'])
  // The first four belong to the cards: average, best year, worst year, worst 12 months. The rest
  // are the years from 2024 down to 2021.
  expect(read(/%$/)).toEqual(['+3.4%', '+7.33%', '-0.92%', '-7.57%', '0%', '+7.33%', '-0.92%', '+7.33%'])
  // Zero counts as no gain, so it has no plus and takes the error colour.
  expect(screen.getByText('0%')).toHaveStyle({ color: LightColors.statusError })
})

test('a preset without a past shows nothing', () => {
  expect(render(<PastPerformance preset={{}} />).toJSON()).toBeNull()
})
