/*
 * Follows a plan from the form to the platform: which figures are projected, which projection is
 * kept, what comes between submitting and saving, and what saving changes in the record or starts
 * as payments. The hooks are rendered over one shared app store. Outcomes are read from that
 * store, from the requests that were made and from spies on sheets, toasts and tracking, so the
 * tests depend on the set-up that runs before each of them.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { Decimal, Frequency, OpenBankingPayment } from '@/api'
import { RecurringPaymentApi } from '@/api'
import { AnalyticService, NotificationService, navigationRef, SystemSheetService } from '@/services'
import {
  ClientActions,
  DictionaryActions,
  FeatureActions,
  getCurrentFlow,
  getParameters,
  getPortfolio,
  getProjection,
  loadSavingsPlans,
  NavigationActions,
  PortfolioActions,
  RecurringPaymentActions,
  stateAfter,
} from '@/store'
import { aClient, aPortfolio, setUpApp, watchRequests, withScreen } from '@/testing'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioSettings } from '../portfolios/usePortfolioSettings'
import { getProjectionQuery } from './getProjectionQuery'
import type { Plan } from './plan'
import { useProjectionIO } from './useProjectionIO'
import { useProjections } from './useProjections'

/**
 * With a minimum of 100, an initial deposit of 99.99 is just too little, while the 500 used below
 * is enough.
 */
const minimum = DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as never })
const projected = {
  initial_deposit: '500',
  one_off_payment: '',
  monthly_deposit: '',
  preset: 5,
  term: 10,
}
/**
 * The same plan as the form has it: null where the query has an empty text.
 */
const plan: Plan = { ...projected, one_off_payment: null, monthly_deposit: null, target: null }

const present = jest.spyOn(SystemSheetService, 'present')
const showSuccess = jest.spyOn(NotificationService, 'showSuccess')
const showInfo = jest.spyOn(NotificationService, 'showInfo')
const trackEvent = jest.spyOn(AnalyticService, 'trackEvent')

const app = setUpApp()
const finishRequests = watchRequests()
/**
 * Gives the live result. A test that takes current out of it keeps the functions of that render,
 * so one that checks a changing value has to read current again.
 */
const use = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: withScreen(app.store) }).result

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(minimum)
  app.store.dispatch(NavigationActions.resetFlow())
  app.store.dispatch(FeatureActions.setFeatures({ features: {} }))
  app.store.dispatch(ClientActions.setClient({ client: aClient({ state: 'APPROVED' }) }))
  const { current } = use(usePortfolioIO)
  await act(() => Promise.all([current.fetchPortfoliosIO(), current.fetchPresetsIO()]))
  await app.takeRequests()
  // Cleared last, so that nothing shown or tracked during the set-up counts in a test.
  for (const spy of [present, showInfo, showSuccess, trackEvent]) spy.mockClear()
})

// Columns: capital, frequency, what is typed, and the fields that are sent differently, or
// undefined for no query at all. A fortnightly 75 gives 75 × 2.17 = 162.75, which rounds to 163.
// The last row has capital below a penny, which is raised to 0.01.
test.each<[string, Frequency, Partial<Plan>, Partial<Plan> | undefined]>([
  ['0', 'WEEKLY', { monthly_deposit: '100' }, { monthly_deposit: '435' }],
  ['0', 'FORTNIGHT', { monthly_deposit: '75' }, { monthly_deposit: '163' }],
  ['0', 'MONTHLY', { monthly_deposit: '75.50' }, { monthly_deposit: '75.50' }],
  ['0', 'MONTHLY', { initial_deposit: '99.99' }, undefined],
  ['0', 'MONTHLY', { initial_deposit: null }, undefined],
  ['1000', 'MONTHLY', { initial_deposit: '1', one_off_payment: '250' }, { initial_deposit: '1250' }],
  ['0.004', 'MONTHLY', {}, { initial_deposit: '0.01' }],
])('with a capital of %s and a %s plan, %j is projected as %j', (capital, frequency, typed, sent) => {
  const openBankingPayments = [{ portfolio_id: 16, frequency } as never]
  const state = stateAfter(minimum, RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments }))
  const portfolio = aPortfolio({ id: 16, capital_balance: capital })
  // Later spreads win: in the row with a capital of 1000, the 1250 replaces the typed deposit of
  // 1, while the typed single payment of 250 stays.
  expect(getProjectionQuery(state, portfolio, { ...plan, ...typed })).toEqual(
    sent && { ...projected, ...typed, ...sent },
  )
})

test('a projection that comes late does not replace that of a newer plan', async () => {
  const path = '/projections/growth/'
  // Only the request for 10 years is held back, so the one for 20 years can overtake it.
  await app.hold(path, { query: { term: '10' } })
  const { current } = use(useProjectionIO)
  const ask = (term: number) => current.fetchGrowProjectionsIO({ portfolioId: 16, ...projected, term })
  await act(async () => {
    const older = ask(10)
    // The older request has to be under way before the newer one starts, or the order under test
    // wouldn't be certain.
    await app.untilAsked(path)
    await ask(20)
    await app.release()
    await older
  })
  // The contributions run up to the term in years. If the last answer to arrive won, this would be
  // 10.
  expect(getProjection(app.store.getState(), 16)?.data.contributions.at(-1)?.x).toBe(20)
})

describe('submitting', () => {
  const portfolio = aPortfolio({ id: 16, preset: 5, preset_recommended: 6, capital_balance: '0' })
  const open = (afterUpdate: () => unknown, isCreatePortfolio = true) =>
    use(() =>
      useProjections({
        portfolio,
        formValue: { ...projected, initial_deposit: null },
        afterUpdate,
        isCreatePortfolio,
      }),
    )

  // Columns: chosen preset, whether a portfolio is being created, and the expected warning. The
  // portfolio has preset 5, and 6 is recommended. The indexes count from 0, so preset 7 is
  // expected as 6. Choosing the recommended preset warns only when it changes an existing
  // portfolio.
  test.each([
    [5, false, undefined],
    [6, true, undefined],
    [7, true, { currentPresetIndex: 6, recommendedPresetIndex: 5, portfolioChanged: false }],
    [6, false, { currentPresetIndex: 5, recommendedPresetIndex: 5, portfolioChanged: true }],
  ])('preset %d, while creating: %s, warns with %j', async (preset, isCreating, warning) => {
    const save = jest.fn()
    const { current } = open(save, isCreating)
    await act(async () => current.onSubmit({ ...plan, preset }))
    expect(present.mock.calls).toEqual(
      warning ? [['ProjectionsWarningSheet', expect.objectContaining(warning)]] : [],
    )
    // A warning holds the save back, and nobody confirms it here.
    expect(save).toHaveBeenCalledTimes(warning ? 0 : 1)
  })

  test('the key features come first, and no second plan is taken while one is being saved', async () => {
    const features = { 'master-feature': true, 'new-questionnaire': true }
    app.store.dispatch(FeatureActions.setFeatures({ features }))
    let finish = () => {}
    const saving = new Promise<void>((resolve) => {
      // Hands the resolve function out, so that the save stays pending until the test calls
      // finish.
      finish = resolve
    })
    const save = jest.fn(() => saving)
    const hook = open(save)
    hook.current.onSubmit(plan)
    expect(save).not.toHaveBeenCalled()

    const [name, { onPress }] = present.mock.calls[0] as [string, { onPress: () => void }]
    expect(name).toBe('KeyFeaturesDocumentSheet')
    // The result of onPress is dropped with void, so act can't end up waiting for a save that
    // finishes only further down.
    await act(async () => void onPress())
    // Submitted again while the first save is pending: this must neither save nor open the sheet a
    // second time.
    hook.current.onSubmit(plan)
    expect([hook.current.isSaving, save.mock.calls.length, present.mock.calls.length]).toEqual([true, 1, 1])
    await act(async () => finish())
    expect(hook.current.isSaving).toBe(false)
  })
})

describe('the settings of an open portfolio', () => {
  // Whether a monthly amount belongs to the record or to a savings plan depends on the plans in
  // the store, so they are loaded first.
  beforeEach(async () => {
    await app.store.dispatch(loadSavingsPlans())
    await app.takeRequests()
  })

  const getStored = (portfolioId: number) => getPortfolio(app.store.getState(), portfolioId)!
  /** By default the plan is as the portfolio has it. */
  const save = (portfolioId: number, changes: Partial<Plan>, portfolio = getStored(portfolioId)) => {
    // The term falls back to 10 just as getTerm does, so a record without a term doesn't show up
    // as changed. The portfolio argument stands for the record as the client saw it.
    const { preset, term, monthly_deposit } = portfolio
    const data = { ...plan, preset, term: term ?? 10, monthly_deposit, ...changes }
    const { current } = use(usePortfolioSettings)
    return act(async () => {
      const isSaved = await current.updatePortfolioSettings({ portfolio, data })
      await finishRequests()
      return isSaved
    })
  }
  // Leaves out the loading requests, so that only writes are counted.
  const getChanges = async () => (await app.readRequests()).filter(({ method }) => method !== 'GET')

  test('a refused change is not called saved, and starts no payment', async () => {
    await app.addRule({ method: 'PATCH', path: '/portfolios/16/', status: 500, body: {} })
    expect(await save(16, { preset: 6, one_off_payment: '50' })).toBe(false)
    expect(showSuccess).not.toHaveBeenCalled()
    expect(getCurrentFlow(app.store.getState())).toBeFalsy()
    // The one write is the refused change itself; the single payment of 50 must not follow it.
    expect(await getChanges()).toHaveLength(1)
  })

  test('the payments of a funded portfolio go their own ways, after the change', async () => {
    expect(await save(16, { preset: 6, one_off_payment: '50', monthly_deposit: '200' })).toBe(true)
    expect(showSuccess.mock.calls).toEqual([['Portfolio change request has been submitted']])
    // Tracking takes the position in the list of presets, not the id: preset 6 is at index 5.
    expect(trackEvent).toHaveBeenCalledWith(
      'managed_portfolio_page_click',
      expect.objectContaining({ new_preset_selected: 5, regulatory_type: 'GIA' }),
    )
    expect(getParameters(app.store.getState())).toMatchObject({ credit: '50', monthlyDepositFromUser: '200' })
    // The change of the plan is the first write. The second may still be on its way, hence the
    // wait.
    await waitFor(async () => expect(await getChanges()).toHaveLength(2))
    const [change] = await getChanges()
    // The 200 a month is missing here on purpose: it goes with the payment, not into the record.
    expect(change?.body).toEqual({ preset: 6 })
  })

  test('what the client left alone isn’t sent, also when the record has changed since they saw it', async () => {
    const seen = getStored(16)
    // The store now has preset 3, but the plan is compared with the record that was seen. Compared
    // with the store, the old preset would be sent along with the term.
    app.store.dispatch(PortfolioActions.setPortfolio({ portfolio: { ...seen, preset: 3 } }))
    await save(16, { term: 20 }, seen)
    expect((await getChanges()).map(({ body }) => body)).toEqual([{ term: 20 }])
    expect(showSuccess.mock.calls).toEqual([['Portfolio saved']])
  })

  const weekly = { id: 9, portfolio_id: 16, frequency: 'WEEKLY', amount: '25.00' } as OpenBankingPayment
  const asksToStop = { screen: 'DirectDebitSetupScreen', event: 'cancel' }

  // Without a single payment, a changed monthly amount leads straight to the savings plan. An
  // emptied amount counts as 0, which asks to stop the plan: the direct debit, or the weekly
  // payment with id 9 if there is one.
  test.each<[string, Decimal | null, OpenBankingPayment[], object]>([
    ['a new amount', '200', [], { name: 'money-direct-debit', parameters: { amount: '200' } }],
    ['no amount', null, [], { name: 'money-direct-debit', ...asksToStop }],
    [
      'no weekly amount',
      null,
      [weekly],
      { name: 'money-recurring-payment-stop', parameters: { paymentId: 9 } },
    ],
  ])('%s alone leads to the savings plan, and nothing is called saved', async (_, amount, plans, flow) => {
    app.store.dispatch(RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments: plans }))
    // A single payment of 0 counts as none. The answer is true although nothing was sent, since
    // nothing failed.
    expect(await save(16, { one_off_payment: '0', monthly_deposit: amount })).toBe(true)
    expect(app.store.getState().navigation.flow).toMatchObject(flow)
    expect(await getChanges()).toEqual([])
    expect(showSuccess).not.toHaveBeenCalled()
  })

  test('the record forgets an amount only if no savings plan pays it, wherever that was set up', async () => {
    // Empties only the store. The platform still has the direct debit, which is found when the
    // plans are loaded again before saving.
    const noPlans = RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] })
    app.store.dispatch(noPlans)
    await save(16, { monthly_deposit: null })
    expect(await getChanges()).toEqual([])
    expect(app.store.getState().navigation.flow).toMatchObject(asksToStop)

    app.store.dispatch(NavigationActions.resetFlow())
    // Now the plan is gone from the platform too, so loading again finds none and the record
    // itself has to drop the amount.
    await RecurringPaymentApi.removeDirectDebit(1)
    await app.takeRequests()
    app.store.dispatch(noPlans)
    // The record is given an amount of 100.00, so that null is a change to send.
    await save(16, { monthly_deposit: null }, { ...getStored(16), monthly_deposit: '100.00' })
    expect((await getChanges()).map(({ body }) => body)).toEqual([{ monthly_deposit: null }])
    expect(getCurrentFlow(app.store.getState())).toBeFalsy()
  })

  test('who has moved on is told that their payments haven’t changed', async () => {
    // Both answers hold for one call only: the screen is known when the watch starts, and is no
    // longer the same when it is checked after the save.
    jest.spyOn(navigationRef, 'isReady').mockReturnValueOnce(true)
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValueOnce({ key: 'plan' } as never)
    await save(16, { term: 20, one_off_payment: '50' })
    expect(showInfo.mock.calls).toEqual([['Portfolio saved, but your payments have not changed']])
    expect(getCurrentFlow(app.store.getState())).toBeFalsy()
  })

  test('a pension tells of its tax relief before any payment is announced', async () => {
    await save(19, { term: 20, one_off_payment: '50' })
    expect(present.mock.calls.map(([name]) => name)).toEqual(['NetContributionSheet'])
    // The one write is the new term. The payment waits for the notice, which nobody confirms here.
    expect(await getChanges()).toHaveLength(1)
  })
})
