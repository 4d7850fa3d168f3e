/*
 * Checks which sheet or journey each way of paying into a portfolio opens. `arrange` resets the
 * app, puts a whole situation into the store and renders the money hooks together; a test then
 * calls one of their functions and compares what `getOpened` reads from the sheet spy and the
 * store. One test instead starts from an empty store after logging in, to show that a press loads
 * what it needs.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { Client, DirectDebitSubscription, OpenBankingPayment, Options, Portfolio } from '@/api'
import { SystemSheetService } from '@/services'
import {
  BankAccountActions,
  ClientActions,
  DictionaryActions,
  FeatureActions,
  PortfolioActions,
  RecurringPaymentActions,
} from '@/store'
import { aBankAccount, aClient, aPortfolio, aQuickStart, setUpApp, withStore } from '@/testing'
import { useFundingButtons } from './useFundingButtons'
import { usePortfolioMoney } from './usePortfolioMoney'
import { useProjection } from './useProjection'

/**
 * What differs from the default situation: an approved client with a DIY GIA that holds 500.00, no
 * plan, and a bank that doesn't take recurring payments.
 */
interface Case {
  client?: Client['state']
  portfolio?: Partial<Portfolio>
  plan?: 'debit' | 'mandate'
  /** Whether the nominated bank takes recurring payments. */
  isBankAble?: boolean
  hasQuickStart?: boolean
}

const portfolioId = 1
/**
 * All three matter: a managed portfolio without a first top-up is held back only while its balance
 * is below the minimum, here 40 against 100.
 */
const unfunded = { manage_type: 'MANAGED', first_topup: null, current_balance: '40.00' } as const

const app = setUpApp()

const arrange = async ({ client = 'APPROVED', portfolio, plan, isBankAble = false, hasQuickStart }: Case) => {
  await app.reset()
  const { bank } = aBankAccount()
  const account = aBankAccount({
    is_nominated: true,
    bank: { ...bank, recurring_payment_support: isBankAble },
  })
  // The case's own fields come last, so `{ id: 2 }` leaves no portfolio 1 in the store and the
  // press opens nothing.
  const own = { id: portfolioId, manage_type: 'DIY', regulatory_type: 'GIA', ...portfolio } as const
  const actions = [
    ClientActions.setClient({ client: aClient({ state: client }) }),
    PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ current_balance: '500.00', ...own })] }),
    PortfolioActions.setQuickStarts({
      quickstarts: hasQuickStart ? [aQuickStart({ portfolio_id: portfolioId })] : [],
    }),
    BankAccountActions.setBankAccounts({ accounts: [account] }),
    DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as Options, requisites: {} }),
    FeatureActions.setFeatures({ features: { 'recurring-payments-release': true } }),
    RecurringPaymentActions.setDirectDebitSubscriptions({
      directDebitSubscriptions: plan === 'debit' ? [{ goal: portfolioId } as DirectDebitSubscription] : [],
    }),
    RecurringPaymentActions.setOpenBankingPayments({
      openBankingPayments:
        plan === 'mandate' ? [{ portfolio_id: portfolioId, amount: '100.00' } as OpenBankingPayment] : [],
    }),
  ]
  for (const action of actions) app.store.dispatch(action)

  // Spying again returns the same spy, so calls from the case before must be cleared or
  // `getOpened` would list them too.
  const present = jest.spyOn(SystemSheetService, 'present').mockClear()
  const { result } = renderHook(() => ({ ...usePortfolioMoney(), ...useProjection() }), {
    wrapper: withStore(app.store),
  })
  /** The sheets that were presented, and the journey that was started. */
  const getOpened = () =>
    [...present.mock.calls.map(([name]) => name), app.store.getState().navigation.flow.name].join(' ').trim()
  // One snapshot of the hooks is enough, since their functions read the store when they are
  // called.
  return { money: result.current, present, getOpened }
}

// The balance of exactly 100.00 counts as funded, because the minimum itself is enough. An
// existing debit wins over a bank that takes recurring payments, and changed holdings come before
// an existing plan.
test.each<[Case, string]>([
  [{}, 'PromoSavingsPlanDDSheet'],
  [{ isBankAble: true }, 'PromoSavingsPlanTLSheet'],
  [{ plan: 'mandate' }, 'money-recurring-payment-stop'],
  [{ plan: 'debit', isBankAble: true }, 'money-direct-debit'],
  [{ portfolio: { ...unfunded, manage_type: 'DIY' } }, 'PromoSavingsPlanDDSheet'],
  [{ portfolio: unfunded }, 'NoFundsSheet'],
  [{ portfolio: unfunded, isBankAble: true }, 'PromoFirstPaymentSheet'],
  [{ portfolio: unfunded, plan: 'debit' }, 'money-direct-debit'],
  [{ portfolio: { ...unfunded, current_balance: '100.00' } }, 'PromoSavingsPlanDDSheet'],
  [{ portfolio: { weights_setup_needed: true }, plan: 'debit' }, 'HoldingsChangedSheet'],
  [{ client: 'COMPLETED' }, 'client-registration'],
  [{ client: 'NOT_COMPLETED' }, 'QuickStartSheet'],
  [{ client: 'NOT_COMPLETED', hasQuickStart: true }, 'client-registration'],
  [{ portfolio: { id: 2 } }, ''],
])('a savings plan with %j opens "%s"', async (given, opened) => {
  const { money, getOpened } = await arrange(given)
  act(() => money.openSavingsPlan({ portfolioId }))
  expect(getOpened()).toBe(opened)
})

// With no plans in the store `enabled` is undefined rather than false, so the title doesn't offer
// to set up a plan that may already exist.
test('on a phone that knows nothing yet, a plan reads neither on nor off, and its press waits', async () => {
  await app.reset()
  await app.logIn()
  const { result } = renderHook(() => useFundingButtons(aPortfolio({ id: 12 })).savingsPlan, {
    wrapper: withStore(app.store),
  })
  expect(result.current).toMatchObject({ title: 'Savings Plan', enabled: undefined })
  await act(async () => result.current.onPress())
  // The plans loaded for the press also reach the row, which now reads as on.
  expect(result.current.enabled).toBe(true)
  expect(app.store.getState().navigation.flow.name).toBe('money-recurring-payment-stop')
})

test('a plan for a pension is promoted only after the notice of its tax relief', async () => {
  const { money, present, getOpened } = await arrange({ portfolio: { regulatory_type: 'SIPP' } })
  money.openDirectDebit({ portfolioId, amount: '75' })
  expect(getOpened()).toBe('NetContributionSheet')
  // The second argument of `present` holds the sheet's `onPress`; calling it stands for the client
  // going on from the notice.
  const [, notice] = present.mock.lastCall ?? []
  ;(notice as { onPress: () => void }).onPress()
  expect(present).toHaveBeenLastCalledWith(
    'PromoSavingsPlanDDSheet',
    expect.objectContaining({ amount: '75' }),
  )
})

/**
 * Both sums must be below 100, since either one reaching the minimum is enough to avoid the
 * disclaimer.
 */
const small = { current_balance: '40.00', contributions: { ...aPortfolio().contributions, total: '40.00' } }

// Amounts are compared as numbers, so "50" equals "50.00" and nothing opens. With a mandate the
// current amount is its 100.00, not the 50.00 passed in, so there "100" is the unchanged one and
// "75" a change.
test.each<[string | undefined, Case, string]>([
  [undefined, {}, ''],
  ['50', {}, ''],
  ['100', { plan: 'mandate' }, ''],
  ['75', { portfolio: { first_topup: null, current_balance: '0.00' } }, ''],
  ['75', {}, 'PromoSavingsPlanDDSheet'],
  ['75', { isBankAble: true }, 'PromoSavingsPlanTLSheet'],
  ['75', { plan: 'debit', isBankAble: true }, 'money-direct-debit'],
  ['75', { plan: 'mandate' }, 'ChangeRecurringPaymentSheet'],
  ['75', { portfolio: small }, 'MonthlyPaymentDisclaimerSheet'],
])('a monthly amount of %s in place of 50 with %j opens "%s"', async (typed, given, opened) => {
  const { money, getOpened } = await arrange(given)
  act(() =>
    money.showDirectDebit({
      portfolioId,
      monthlyDepositFromUser: typed,
      monthlyDepositFromPortfolio: '50.00',
    }),
  )
  expect(getOpened()).toBe(opened)
})

test("a one-off payment of a client who isn't approved leads to the registration, not to the bank details", async () => {
  const { money, getOpened } = await arrange({ client: 'COMPLETED' })
  await act(async () => money.oneOffPaymentTopUp({ portfolioId, oneOffPayment: '500' }))
  expect(getOpened()).toBe('client-registration')
  // Approval is checked before the transfer is announced, so the platform must hear nothing of the
  // payment.
  expect(await app.takeRequests()).toEqual([])
})
