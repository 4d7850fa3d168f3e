/*
 * Renders the cash sheet and the holding list and checks the texts that a reader would see. The
 * data comes from a new store filled through actions or, for the plain list, straight from the
 * props.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AnalyticsActions, createStore, PortfolioActions } from '@/store'
import { aBreakdown, anEquity, aPortfolio, withStore } from '@/testing'
import { HoldingListSheet } from './HoldingListSheet'
import { PortfolioCashSheet } from './PortfolioCashSheet'

// A list draws its further rows a moment later, when a test may have ended.
jest.useFakeTimers()

// Each case holds the account type, a label that must be shown and one that must be missing. The
// two cases mirror each other, because getHeldCashFigures swaps its first figure for a SIPP.
test.each([
  ['GIA', 'Available for withdrawal', 'Pending from HMRC'],
  ['SIPP', 'Pending from HMRC', 'Available for withdrawal'],
] as const)('the cash of a %s', async (regulatory_type, shown, absent) => {
  const { store } = await createStore()
  // No id is given here, so the 12 passed to the sheet has to match the one that aPortfolio fills
  // in.
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ regulatory_type })] }))
  render(<PortfolioCashSheet portfolioId={12} />, { wrapper: withStore(store) })
  // getAllByText accepts several matches, where getByText would throw.
  expect(screen.getAllByText(shown)).not.toHaveLength(0)
  expect(screen.queryByText(absent)).toBeNull()
})

test('a review compares the saved weight of a holding with the new one, and opens it', async () => {
  const onHoldingPress = jest.fn()
  const holding = anEquity({ id: 7, name: 'Apple', current_target_weight: '3', target_weight: '4' })
  render(<HoldingListSheet values={[holding]} review onHoldingPress={onHoldingPress} />)
  for (const text of ['1 holding', '3% → 4%']) expect(screen.getByText(text)).toBeTruthy()
  fireEvent.press(screen.getByText('Apple'))
  await waitFor(() => expect(onHoldingPress).toHaveBeenCalledWith(7, 'HOLDING'))
})

test('in search mode the holdings follow the text that the sheet is given, and then its own', async () => {
  const { store } = await createStore()
  // The index serves as the id: Apple is 0, Applied Glass 1 and Birch 2. 'app' finds the first two
  // whatever the case of the letters, an empty text finds all three, and 'oak' finds none.
  const equities = ['Apple', 'Applied Glass', 'Birch'].map((name, id) => anEquity({ id, name }))
  store.dispatch(AnalyticsActions.setSecurityData({ security_id: 1, data: aBreakdown({ equities }) }))
  const draw = (searchQuery: string) => (
    <HoldingListSheet isSearchMode type="security" analyticSubjectId={1} filterValues={{ searchQuery }} />
  )
  render(draw('app'), { wrapper: withStore(store) })
  expect(screen.getByText('2 holdings')).toBeTruthy()
  // Drawn again, not mounted anew, to show that an open sheet follows a changed filterValues. The
  // typing below then replaces that text.
  screen.rerender(draw(''))
  expect(screen.getByText('3 holdings')).toBeTruthy()
  fireEvent.changeText(screen.getByLabelText('Search'), 'oak')
  expect(screen.getByText('No holdings found.')).toBeTruthy()
})
