/*
 * Runs the form and the saving hook together against the app's store, and checks what is left in
 * the fields after a save. The first test sends the plan to a server whose answer it sets, the
 * second follows a single payment up to its notice, and the third changes the savings plans under
 * an open form. Values are typed with setValue and read back from formValue.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useGrowthProjections } from '@/components'
import { useAppSelector } from '@/hooks'
import { SystemSheetService } from '@/services'
import {
  ClientActions,
  DictionaryActions,
  FeatureActions,
  getPortfolio,
  PortfolioActions,
  RecurringPaymentActions,
} from '@/store'
import { aClient, aPortfolio, setUpApp, watchRequests, withScreen } from '@/testing'
import { useApplyChanges } from './useApplyChanges'

// A save also loads the notices, without waiting for them.
jest.mock('@/hooks/notifications/useNotificationIO', () => ({
  useNotificationIO: () => ({ fetchPanelsIO: () => {} }),
}))

const app = setUpApp()
const finishRequests = watchRequests()

/**
 * The portfolio is read from the store on each render, so what a save writes there reaches the
 * form. The tests must dispatch portfolio 16 before they render, or there is nothing behind the
 * "!".
 */
const useForm = () => {
  const portfolio = useAppSelector((state) => getPortfolio(state, 16))!
  const form = useGrowthProjections({ portfolio })
  return { form, ...useApplyChanges({ portfolio, form, isProjected: false }) }
}

// The minimum is 100. With 99.99 paid in it isn't reached, so the 200 typed falls back to the
// running plan's 75.00, or to null without one. With 100.00 it is reached exactly, and 200 stays.
// After a 400 the update counts as failed, and afterUpdate returns before it would reset the
// amount.
test.each([
  { paidIn: '99.99', running: undefined, status: 200, left: null },
  { paidIn: '99.99', running: '75.00', status: 200, left: '75.00' },
  { paidIn: '99.99', running: undefined, status: 400, left: '200' },
  { paidIn: '100.00', running: undefined, status: 200, left: '200' },
])(
  'with $paidIn paid in and a savings plan of $running, a new monthly amount answered by $status leaves $left',
  async ({ paidIn, running, status, left }) => {
    await app.reset()
    await app.logIn()
    const funded = aPortfolio({
      id: 16,
      preset: 5,
      term: 10,
      current_balance: '90.00',
      monthly_deposit: null,
    })
    const portfolio = { ...funded, contributions: { ...funded.contributions, total: paidIn } }
    const openBankingPayments = running ? [{ portfolio_id: 16, amount: running } as never] : []
    for (const action of [
      FeatureActions.setFeatures({ features: {} }),
      DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as never }),
      PortfolioActions.setPortfolios({ portfolios: [portfolio] }),
      RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] }),
      RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments }),
    ])
      app.store.dispatch(action)
    // The answer repeats the new term, so after a successful save the monthly amount is all that
    // can still differ from the portfolio.
    const body = { ...portfolio, term: 20 }
    await app.addRule({ method: 'PATCH', path: '/portfolios/16/', status, body })
    const { result } = renderHook(useForm, { wrapper: withScreen(app.store) })

    await act(async () => {
      result.current.form.setValue('term', 20)
      result.current.form.setValue('monthly_deposit', '200')
    })
    // handleApply is read only after the act above has finished: the one from an earlier render
    // would still hold the values from before the typing.
    await act(() => result.current.handleApply())
    expect((await app.takeRequests()).filter(({ method }) => method === 'PATCH')).toHaveLength(1)
    expect(result.current.form.formValue.monthly_deposit).toBe(left)
    // Only an amount that stays typed counts as a change. One that was reset matches what is
    // saved, so there is nothing more to apply.
    expect(result.current.form.isProjectionChanged).toBe(left === '200')
  },
)

test('a single payment into a pension stays in the form until it is announced', async () => {
  const portfolio = aPortfolio({
    id: 16,
    regulatory_type: 'SIPP',
    preset: 5,
    term: 10,
    monthly_deposit: null,
  })
  for (const action of [
    FeatureActions.setFeatures({ features: {} }),
    ClientActions.setClient({ client: aClient() }),
    PortfolioActions.setPortfolios({ portfolios: [portfolio] }),
    RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] }),
    RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments: [] }),
  ])
    app.store.dispatch(action)
  // The sheet isn't drawn. The mock keeps the arguments, so the test can press the sheet's button
  // itself.
  const present = jest.spyOn(SystemSheetService, 'present').mockImplementation(() => {})
  const { result } = renderHook(useForm, { wrapper: withScreen(app.store) })
  await act(async () => result.current.form.setValue('one_off_payment', '250'))
  await act(() => result.current.handleApply())
  // Here the client can close the notice about tax relief.
  expect(result.current.form.formValue.one_off_payment).toBe('250')

  // The first call carries the sheet's name and its props, and onPress among them stands for the
  // client's confirmation.
  const [name, { onPress }] = present.mock.calls[0] as [string, { onPress: () => void }]
  expect(name).toBe('NetContributionSheet')
  await act(async () => {
    onPress()
    // The press may set off requests that nobody awaits, so they are let finish inside act.
    await finishRequests()
  })
  expect(result.current.form.formValue.one_off_payment).toBeNull()
})

test('a savings plan that was set up with another amount replaces the one that has led to it', async () => {
  const portfolio = aPortfolio({ id: 16, preset: 5, term: 10, monthly_deposit: null })
  const setPlans = (amounts: string[]) =>
    app.store.dispatch(
      RecurringPaymentActions.setOpenBankingPayments({
        openBankingPayments: amounts.map((amount) => ({ portfolio_id: 16, amount }) as never),
      }),
    )
  setPlans([])
  const { result } = renderHook(() => useGrowthProjections({ portfolio }), { wrapper: withScreen(app.store) })
  await act(async () => result.current.setValue('monthly_deposit', '100'))
  await act(async () => void setPlans(['35.00']))
  expect(result.current.formValue.monthly_deposit).toBe('35.00')
})
