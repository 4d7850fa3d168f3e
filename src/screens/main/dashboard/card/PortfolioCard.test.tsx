/*
 * Checks what a portfolio's card offers on a long press and which line it shows about plans and
 * ISA transfers. The tests fill a real store through its actions, draw the card on top of it and
 * read the texts. A test first calls openWith, then dispatches what is special to its case, and
 * draws last, so that the card's first render already sees the whole state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ISATransfer, Portfolio, QuickStart } from '@/api'
import {
  BankAccountActions,
  ClientActions,
  createStore,
  FeatureActions,
  PortfolioActions,
  RecurringPaymentActions,
} from '@/store'
import { aBankAccount, aClient, aPortfolio, aQuickStart, withStore } from '@/testing'
import { PortfolioCard } from './PortfolioCard'

const flags = { 'editable-dashboard': true, 'recurring-payments-release': true, 'altus-progress-bar': true }

/**
 * Needs at least one portfolio: the first is the one drawn, the others are just its company in the
 * store. Plans and direct debits start as empty lists, so a case has none but those it adds.
 */
const openWith = async (...portfolios: Portfolio[]) => {
  const { store } = await createStore()
  store.dispatch(FeatureActions.setFeatures({ features: flags }))
  store.dispatch(ClientActions.setClient({ client: aClient() }))
  store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
  store.dispatch(RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] }))
  store.dispatch(PortfolioActions.setQuickStarts({ quickstarts: [] }))
  const [portfolio] = portfolios
  return {
    store,
    // A function, so that a test can go on filling the store before anything is rendered.
    draw: () => render(<PortfolioCard portfolio={portfolio!} />, { wrapper: withStore(store) }),
  }
}

/**
 * Money was paid in once and none is left. The cases below change one field at a time to show that
 * each of these conditions is needed for hiding.
 */
const emptied = { available_balance: '0.00', first_topup: '2024-01-20' }
/**
 * Stands at position 0, ahead of the portfolio under test, which can then move up but not down.
 */
const before = aPortfolio({ id: 1, display: { is_hidden: false, position: 0, regulatory_type_position: 0 } })
/**
 * Of another account type, so it is no neighbour to change places with.
 */
const isa = aPortfolio({ id: 2, regulatory_type: 'ISA' })

test.each<[string, Partial<Portfolio>, Portfolio[], string[]]>([
  ['the only one of its account', {}, [isa], []],
  ['the last one', {}, [before], ['Move portfolio up']],
  ['one that is empty now', emptied, [], ['Hide']],
  ['one with a penny left', { ...emptied, available_balance: '0.01' }, [], []],
  ['one that never held money', { ...emptied, first_topup: null }, [], []],
  ['cash', { ...emptied, manage_type: 'CASH' }, [], []],
  ['one that was never used', { ...emptied, is_deletable: true }, [], ['Delete']],
])('a long press offers for %s what can be done with it', async (_, fields, others, titles) => {
  const { draw } = await openWith(aPortfolio(fields), ...others)
  draw()
  fireEvent(screen.getByTestId('portfolio-12'), 'longPress')
  const offered = screen.queryAllByText(/^(Move|Hide|Delete)/)
  // Compares the complete list in its order, so an action too many fails as well as a missing one.
  expect(offered.map(({ props }) => props.children)).toEqual(titles)
})

const weekly: Partial<QuickStart> = { frequency: 'WEEKLY' }

// The amount is told unless the plan is weekly and the bank lacks support for recurring payments:
// then the £50 is left out. Single payments and finished plans give no line.
test.each<[string, Partial<QuickStart>, boolean, string | null]>([
  ['a monthly plan', {}, false, 'Finish setting up Savings plan £50'],
  ['a weekly plan', weekly, true, 'Finish setting up Savings plan £50'],
  ['a weekly plan that the bank can only pay monthly', weekly, false, 'Finish setting up Savings plan'],
  ['a single payment', { frequency: null }, true, null],
  ['a plan that has ended', { status: 'FINISHED' }, true, null],
])('%s that was begun is told as such', async (_, fields, recurring_payment_support, text) => {
  const { store, draw } = await openWith(aPortfolio())
  const bank = { title: 'Firthbank', logo_uri: null, recurring_payment_support }
  store.dispatch(BankAccountActions.setBankAccounts({ accounts: [aBankAccount({ bank })] }))
  store.dispatch(PortfolioActions.setQuickStarts({ quickstarts: [aQuickStart(fields)] }))
  draw()
  // A missing line becomes null through the fallback, since toBe would tell undefined from null.
  // The pattern is case-sensitive and doesn't match the "Savings Plan" of a running one.
  expect(screen.queryByText(/Savings plan/)?.props.children ?? null).toBe(text)
})

/**
 * Builds a transfer with one step for each state given, the last of them named 'Completion'. So
 * ('DONE', 'TO_DO') is one step done and the completion still to come.
 */
const aTransfer = (id: number, ...states: ISATransfer['steps'][number]['state'][]): ISATransfer => ({
  id,
  provider_name: 'Old ISA Co',
  account_number: '12345678',
  estimated_completion_date: null,
  steps: states.map((state, at) => ({
    short_name: at === states.length - 1 ? 'Completion' : 'Sent to provider',
    state,
    description: '',
    error: null,
  })),
})
const [onItsWay, arrived] = [aTransfer(1, 'DONE', 'TO_DO'), aTransfer(2, 'DONE', 'DONE')]
/**
 * One fails at a middle step, the other at the completion itself; the card has to leave out both.
 */
const [refused, lost] = [aTransfer(3, 'DONE', 'ERROR', 'TO_DO'), aTransfer(4, 'DONE', 'ERROR')]

// The same transfer appears twice in one case: entries are counted, not ids, so two on their way
// and one completed give 2.
test.each([
  ['one on its way', [onItsWay], 'ISA transfer in progress'],
  ['one that its page calls completed', [arrived], null],
  ['two on their way and one completed', [onItsWay, arrived, onItsWay], '2 ISA transfers in progress'],
  ['two that have failed, as their page tells', [refused, lost], null],
  ['one that has failed and one on its way', [refused, onItsWay], 'ISA transfer in progress'],
])('ISA transfers, %s: %j', async (_, progress, text) => {
  const { store, draw } = await openWith(isa)
  store.dispatch(PortfolioActions.setPortfolioISATransferProgress({ portfolioId: isa.id, progress }))
  draw()
  expect(screen.queryByText(/in progress/)?.props.children ?? null).toBe(text)
})

test('a running plan is told in place of the one that was begun', async () => {
  const { store, draw } = await openWith(aPortfolio())
  // The goal is the id of the portfolio drawn, 12, which ties the plan to this card. The amount of
  // 50.75 is told as £50, without its pence.
  const plan = { id: 1, goal: 12, amount: '50.75', day_of_month: 1, enable_autoinvest: false }
  store.dispatch(PortfolioActions.setQuickStarts({ quickstarts: [aQuickStart()] }))
  store.dispatch(RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [plan] }))
  draw()
  expect(screen.getByText('Savings Plan £50 a month')).toBeOnTheScreen()
  // The begun plan is still in the store, so its absence shows that the running one takes
  // precedence.
  expect(screen.queryByText(/Finish/)).toBeNull()
})
