import { fireEvent, render, screen } from '@testing-library/react-native'
import { createStore, PortfolioActions } from '@/store'
import { anEquity, aPortfolio, withStore } from '@/testing'
import { HoldingListSheet } from './HoldingListSheet'
import { PortfolioCashSheet } from './PortfolioCashSheet'

test.each([
  ['GIA', 'Available for withdrawal', 'Pending from HMRC'],
  ['SIPP', 'Pending from HMRC', 'Available for withdrawal'],
] as const)('the cash of a %s', async (regulatory_type, shown, absent) => {
  const { store } = await createStore()
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ regulatory_type })] }))
  render(<PortfolioCashSheet portfolioId={12} />, { wrapper: withStore(store) })
  expect(screen.getAllByText(shown)).not.toHaveLength(0)
  expect(screen.queryByText(absent)).toBeNull()
})

test('a review compares the saved weight of a holding with the new one, and opens it', () => {
  const onHoldingPress = jest.fn()
  const holding = anEquity({ id: 7, name: 'Apple', current_target_weight: '3', target_weight: '4' })
  render(<HoldingListSheet values={[holding]} review onHoldingPress={onHoldingPress} />)
  for (const text of ['1 holding', '3% → 4%']) expect(screen.getByText(text)).toBeTruthy()
  fireEvent.press(screen.getByText('Apple'))
  expect(onHoldingPress).toHaveBeenCalledWith(7, 'HOLDING')
})
