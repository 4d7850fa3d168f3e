/*
 * Draws the card over a newly created store and checks the sentence for monthly, weekly and
 * fortnightly plans.
 */
import { render, screen } from '@testing-library/react-native'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { PaymentCard } from './PaymentCard'

// `1250.75` reads `£1,250`, so pence are cut off, not rounded. The first plan has no frequency and
// counts as monthly.
test.each([
  [{ amount: '1250.75', day_of_month: 22 }, '£1,250 on 22nd of each month'],
  [{ amount: '50', frequency: 'WEEKLY', start_day_week: 3 }, '£50 on Wednesday every week'],
  [{ amount: '100', frequency: 'FORTNIGHT', start_day_week: 5 }, '£100 on Friday every two weeks'],
  [{ amount: '100', frequency: 'WEEKLY', start_day_week: null }, '£100 every week'],
] as const)('the plan %j reads "%s", also without its portfolio', async (plan, text) => {
  const { store } = await createStore()
  render(<PaymentCard payment={{ portfolio_id: 1, ...plan }} />, { wrapper: withStore(store) })
  expect(screen.getByText(text)).toBeTruthy()
})
