import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { createStore, PortfolioActions } from '@/store'
import { aPreset, withStore } from '@/testing'
import { AllocationList } from '../allocationList/AllocationList'
import { PresetAllocation as ModelAllocation } from '../projection/risk/PresetAllocation'
import { PresetAllocation } from './PresetAllocation'

const lines = (...amounts: number[]) =>
  amounts.map((amount, id) => ({ id, security_id: id, title: `ETF ${id}`, amount }))

const holding = (stocks: number[], bonds: number[] = [], alternatives: number[] = [], cash = '0') =>
  aPreset({
    id: 5,
    preset_stocks: lines(...stocks),
    preset_bonds: lines(...bonds),
    preset_alternatives: lines(...alternatives),
    preset_cash: cash,
  })

const draw = async (element: ReactElement, preset = holding([])) => {
  const { store } = await createStore()
  store.dispatch(PortfolioActions.setPresets({ presets: [preset] }))
  render(element, { wrapper: withStore(store) })
}
const read = () =>
  screen
    .getAllByText(/%$|^(Equities|Bonds|Alternatives)$/)
    .map(({ props }) => props.children)
    .join(' ')

test.each([
  [5, [35.25, 24.8], '60.1% Equities 39.9% Bonds'],
  [5, [100], '100% Equities 0% Bonds'],
  [0, [100], '0% Equities 100% Bonds'],
])('the bar of preset %d with equities %j', async (presetId, stocks, text) => {
  await draw(<PresetAllocation presetId={presetId} />, holding(stocks))
  expect(read()).toBe(text)
})

test.each([
  [holding([50], [43], [5], '2'), 'Equities 50% Bonds 43% Alternatives 7%'],
  [holding([100]), 'Bonds 0% Equities 100%'],
  [null, 'Bonds 0% Equities 0%'],
])('a model always names equities and bonds (%#)', async (preset, text) => {
  await draw(<ModelAllocation preset={preset} />)
  expect(read()).toBe(text)
})

test.each([false, true])('the list tells which ETF was pressed; amounts hidden: %s', async (hideAmount) => {
  const bond = { id: 9, security_id: 5, title: 'Gilts', amount: '12.345', total_value: '250' }
  const data = [
    { type: 'Equities', amount: 62.5, items: lines(62.5) },
    { type: 'Bonds', amount: 12.345, items: [bond] },
  ]
  const onItemPress = jest.fn()
  await draw(<AllocationList {...{ data, hideAmount, onItemPress }} />)
  expect(read()).toBe('Equities 62.5% 62.5% Bonds 12.3% 12.35%')
  expect(screen.queryAllByText(/^£/)).toHaveLength(hideAmount ? 0 : 1)

  fireEvent.press(screen.getByText('Gilts'))
  await waitFor(() => expect(onItemPress).toHaveBeenCalledWith(bond))
})
