import { log } from '@/device'
import { StoreService } from '@/services'
import { aBankAccount, aContact, aPendingOrder, aPortfolio, setUpApp } from '@/testing'
import { BankAccountActions } from './bankAccount/slice'
import { ContactActions } from './contact/slice'
import { createStore } from './createStore'
import { forgetAllAnswers } from './forgetting'
import { HintActions } from './hints/slice'
import type { NeedOf } from './needs'
import { isKnown, learn } from './needs'
import { NotificationActions } from './notification/slice'
import { PendingOrderActions } from './pendingOrders/slice'
import { PortfolioActions } from './portfolio/slice'
import { RecurringPaymentActions } from './recurringPayment/slice'

const app = setUpApp()

const ofPortfolio = { portfolioId: 12 }

beforeEach(async () => {
  await app.reset()
  app.store.dispatch(forgetAllAnswers())
  await app.logIn()
  log.entries.length = 0
})

const all: NeedOf<typeof ofPortfolio>[] = [
  'features',
  'client',
  'clientStats',
  'allowances',
  'contacts',
  'notifications',
  'options',
  'requisites',
  'transferProviders',
  'bankAccounts',
  'linkedBankAccounts',
  'savingsPlans',
  'quickStarts',
  'pendingOrders',
  'securities',
  'collections',
  'presets',
  'portfolios',
  'holdings',
  'isaTransfers',
  'pensionTransfers',
]

test('everything is unknown until it has loaded, then known also after a restart, until the client leaves', async () => {
  const known = () => all.filter((name) => isKnown(app.store.getState(), [name], ofPortfolio))
  expect(known()).toEqual([])
  expect(await app.store.dispatch(learn(all, ofPortfolio))).toBe(true)
  expect(known()).toEqual(all)

  await StoreService.bridge?.flush()
  const restarted = (await createStore()).store.getState()
  expect(all.filter((name) => !isKnown(restarted, [name], ofPortfolio))).toEqual([])

  await app.signOut()
  expect(known()).toEqual([
    'features',
    'options',
    'requisites',
    'transferProviders',
    'securities',
    'collections',
  ])
})

test('an empty answer is an answer', async () => {
  await app.addRule({
    path: '/recurring-payments/',
    status: 200,
    body: { open_banking: null, direct_debit: [] },
  })
  expect(await app.store.dispatch(learn(['savingsPlans']))).toBe(true)
})

test('one hiccup is made good in silence; what keeps failing stays unknown', async () => {
  await app.addRule({ path: '/contacts/', status: 500, body: {} })
  expect(await app.store.dispatch(learn(['contacts', 'client']))).toBe(true)
  await app.addRule({ path: '/hints/', status: 500, body: {}, times: 9 })
  await app.addRule({ path: '/allowances/', status: 500, body: {}, times: 9 })
  expect(await app.store.dispatch(learn(['allowances', 'client']))).toBe(false)
  expect(log.entries.filter(({ name }) => name === 'message')).toEqual([])
})

test('only what is paid into an ISA or a pension waits for the allowances', () => {
  const portfolios = (['ISA', 'SIPP', 'GIA'] as const).map((regulatory_type, id) =>
    aPortfolio({ id, regulatory_type }),
  )
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
  const isReady = ({ id }: { id: number }) =>
    isKnown(app.store.getState(), ['paymentAllowance'], { portfolioId: id })
  expect(portfolios.map(isReady)).toEqual([false, false, true])
})

test('a change of one entry doesn’t make a list known that has never loaded', () => {
  const { dispatch, getState } = app.store
  const order = aPendingOrder()
  const account = aBankAccount()
  const contact = aContact()
  for (const action of [
    PortfolioActions.setPortfolio({ portfolio: aPortfolio() }),
    PortfolioActions.setPortfolioDisplay({ ...ofPortfolio, portfolioDisplay: {} as never }),
    PortfolioActions.endSharing(ofPortfolio),
    PortfolioActions.removePortfolio(ofPortfolio),
    BankAccountActions.setBankAccount({ account }),
    BankAccountActions.approveBankAccount({ accountId: account.id }),
    BankAccountActions.nominateBankAccount({ accountId: account.id, time: '' }),
    PendingOrderActions.cachePendingOrder({ order }),
    PendingOrderActions.placePendingOrder({ orderId: order.id }),
    PendingOrderActions.cancelPortfolioPendingOrders(ofPortfolio),
    ContactActions.updateContact(contact),
    ContactActions.setAddresses({ contactId: contact.id, addresses: [] }),
    NotificationActions.setNotification({ type: 'PROMO', enabled: true }),
    HintActions.markHint({ key: 'dashboard', is_viewed: true }),
    RecurringPaymentActions.removeDirectDebitSubscription({ id: 1 }),
    RecurringPaymentActions.removeOpenBankingPayment({ id: 1 }),
    PortfolioActions.removePortfolioISATransfer({ ...ofPortfolio, transferId: 1 }),
  ])
    dispatch(action)
  expect(all.filter((name) => isKnown(getState(), [name], ofPortfolio))).toEqual([])
})
