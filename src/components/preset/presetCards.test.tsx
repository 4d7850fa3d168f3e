import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AnalyticService } from '@/services'
import { aPreset } from '@/testing'
import { SelfSelectedCards } from './SelfSelectedCards'
import { SelfSelectedPresetCard } from './SelfSelectedPresetCard'

const morrowfold = aPreset({
  type: 'SELF_SELECTED',
  title: 'Morrowfold 60% Equity',
  risk: 4,
  fee: '0.250',
  ter: '0.1',
})

test('two quick presses on a card select its portfolio once', async () => {
  const track = jest.spyOn(AnalyticService, 'trackEvent')
  const onPress = jest.fn()
  render(<SelfSelectedPresetCard preset={morrowfold} onPress={onPress} />)
  fireEvent.press(screen.getByText(morrowfold.title))
  fireEvent.press(screen.getByText(morrowfold.title))
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1))
  expect(track.mock.calls).toEqual([
    ['mf_portfolio_selected', { manage_type: 'SELF_SELECTED', preset: morrowfold.title }],
  ])
})

test('a preset that a questionnaire leads to cannot be picked', () => {
  render(<SelfSelectedPresetCard preset={aPreset({ type: 'GROWTH' })} />)
  expect(screen.queryByRole('button')).toBeNull()
})

test('costs are shown with two decimals, and only those that the preset has', () => {
  render(<SelfSelectedCards preset={morrowfold} />)
  for (const fact of ['Risk 4/7', '0.25% Fee', '0.10% Portfolio TER'])
    expect(screen.getByText(fact)).toBeTruthy()
  screen.rerender(<SelfSelectedCards preset={{ ...morrowfold, fee: null }} />)
  expect(screen.queryByText(/% Fee$/)).toBeNull()
})
