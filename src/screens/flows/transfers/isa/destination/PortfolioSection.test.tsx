/*
 * Checks `PortfolioSection` against a real store: what its card reads for an id, for no choice and
 * for a new portfolio, and which portfolios its sheet offers. `Section` wraps it in a small form
 * with a preset `portfolio_id`, so the rest of the application isn't needed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useForm } from 'react-hook-form'
import { createStore, PortfolioActions } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import type { ISAForm } from '../isaForm'
import { PortfolioSection } from './PortfolioSection'

const hidden = aPortfolio({ id: 7, title: 'Old savings', manage_type: 'DIY', regulatory_type: 'ISA' })
hidden.display = { ...hidden.display, is_hidden: true }

const Section = ({ value }: { value: number | null }) => {
  const { control } = useForm<ISAForm>({ defaultValues: { portfolio_id: value } })
  return <PortfolioSection control={control} />
}

// Id 7 is the hidden portfolio itself, so its title has to be found from the value, not from the
// portfolios on offer.
test.each([
  [7, 'Old savings'],
  [null, 'Choose portfolio'],
  [-1, 'Create new DIY portfolio'],
])('the card shows what will be sent, though all portfolios are hidden: %s', async (value, title) => {
  const { store } = await createStore()
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [hidden] }))
  render(<Section value={value} />, { wrapper: withStore(store) })
  // Tied to the start alone, because the card's subtitle follows the title.
  expect(screen.getByTestId('transfer-destination')).toHaveTextContent(new RegExp(`^${title}`))
})

test('an ISA that is being closed isn’t offered', async () => {
  const { store } = await createStore()
  const isa = { manage_type: 'DIY', regulatory_type: 'ISA' } as const
  const portfolios = [
    aPortfolio({ ...isa, id: 8, title: 'Still open' }),
    aPortfolio({ ...isa, id: 9, title: 'On its way out', state: 'CLOSING' }),
  ]
  store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
  render(<Section value={null} />, { wrapper: withStore(store) })
  fireEvent.press(screen.getByTestId('transfer-destination'))
  // Waiting for the open ISA first proves that the sheet has been drawn; only then does the
  // absence of the closing one mean anything.
  expect(await screen.findByText('Still open')).toBeTruthy()
  expect(screen.queryByText('On its way out')).toBeNull()
})
