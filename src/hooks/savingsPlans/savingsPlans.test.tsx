import { act, renderHook } from '@testing-library/react-native'
import { RecurringPaymentApi } from '@/api'
import { NotificationService, session } from '@/services'
import {
  getDirectDebitSubscriptions,
  getPortfolio,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
} from '@/store'
import { later, setUpApp, withStore } from '@/testing'
import { useDirectDebitSubscription } from './useDirectDebitSubscription'
import { useDirectDebitSubscriptionIO } from './useDirectDebitSubscriptionIO'
import { useOpenBankingPayment } from './useOpenBankingPayment'
import { useOpenBankingPaymentIO } from './useOpenBankingPaymentIO'
import { useSavingsPlanIO } from './useSavingsPlanIO'

const portfolioId = 14
const debit = { goal: portfolioId, amount: '50', day_of_month: '1', enable_autoinvest: false }
const mandate = {
  portfolio_id: portfolioId,
  amount: '50',
  frequency: 'WEEKLY' as const,
  start_day_week: '1',
  is_confirm: true,
  enable_autoinvest: false,
  return_uri: 'brimvale://true-layer/recurring-payment',
}

const app = setUpApp()

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  await call((plans) => plans.fetchSavingsPlanIO())
  await app.takeRequests()
})

const usePlans = () => ({
  ...useDirectDebitSubscriptionIO(),
  ...useDirectDebitSubscription(),
  ...useOpenBankingPayment(),
  ...useOpenBankingPaymentIO(),
  ...useSavingsPlanIO(),
})
type Call = (plans: ReturnType<typeof usePlans>) => Promise<{ result?: unknown; error?: unknown }>

/** Calls the hooks as a new screen would. */
const call = (run: Call) => {
  const plans = renderHook(usePlans, { wrapper: withStore(app.store) }).result.current
  return act(() => run(plans))
}

const saveDebit =
  (fields = {}): Call =>
  (plans) =>
    plans.saveSubscription({ ...debit, ...fields })
const createMandate =
  (fields = {}): Call =>
  (plans) =>
    plans.createPayment({ ...mandate, ...fields })

const failList = (times: number) =>
  app.addRule({ method: 'GET', path: '/recurring-payments/', status: 500, body: {}, times })

/** The plans can be loaded before the change, but not after it. */
const failListLater = async (times: number) => {
  await app.addRule({ method: 'GET', path: '/recurring-payments/', delay: 0 })
  await failList(times)
}

const takeChanges = async () =>
  (await app.takeRequests()).map(({ method }) => method).filter((method) => method !== 'GET')

const inForce = { status: 'successful' }
const hasPlan = { status: 'has_plan' }

test.each<[string, Call, boolean, Call, unknown, string[]]>([
  ['the same direct debit, made', saveDebit(), true, saveDebit(), 'saved', []],
  ['the same direct debit, not made', saveDebit(), false, saveDebit(), 'saved', ['POST']],
  ['a direct debit on another day', saveDebit(), true, saveDebit({ day_of_month: '2' }), 'saved', ['PATCH']],
  ['a mandate after a direct debit', saveDebit(), true, createMandate(), hasPlan, []],
  ['the same mandate, made', createMandate(), true, createMandate(), hasPlan, []],
  ['the same mandate, not made', createMandate(), false, createMandate(), inForce, ['POST']],
  ['a mandate on another day', createMandate(), true, createMandate({ start_day_week: '2' }), hasPlan, []],
  ['a direct debit after a mandate', createMandate(), true, saveDebit(), 'other_plan', []],
])('after a plan of which nobody could tell: %s', async (_, first, carryOut, second, result, sent) => {
  await app.addRule({ method: 'POST', path: '**', status: 0, carryOut })
  await failListLater(2)
  for (const _ of [1, 2]) expect(await call(first)).toMatchObject({ error: { meta: { isUnsettled: true } } })
  expect(await takeChanges()).toEqual(['POST'])

  expect(await later(10, () => call(second))).toMatchObject({ result })
  expect(await takeChanges()).toEqual(sent)
})

test.each<[string, Call, unknown]>([
  ['direct debit', saveDebit(), 'saved'],
  ['mandate', createMandate(), hasPlan],
])(
  'a %s that a look has found is not set up again, though the list after it is older',
  async (_, save, result) => {
    const { data: older } = await RecurringPaymentApi.getOpenBankingPayments()
    await app.addRule({ method: 'POST', path: '**', status: 0, carryOut: true })
    await failListLater(1)
    expect(await call(save)).toMatchObject({ error: { meta: { isUnsettled: true } } })
    expect(await takeChanges()).toEqual(['POST'])

    await app.addRule({ method: 'GET', path: '/recurring-payments/', delay: 0 })
    await app.addRule({ method: 'GET', path: '/recurring-payments/', status: 200, body: older, times: 9 })
    expect(await call(save)).toMatchObject({ result })
    expect(await takeChanges()).toEqual([])
  },
)

test('a direct debit is stopped though its set-up had yet to be answered, and the list after that fails', async () => {
  const path = '/direct-debit/subscriptions/'
  await app.hold(path, { method: 'POST' })
  await failListLater(1)
  const stopped = await call(async (plans) => {
    const saved = saveDebit()(plans)
    await app.untilAsked(path)
    const stop = plans.removeSubscriptionIO({ goal: portfolioId })
    await app.release()
    await saved
    return stop
  })
  expect(stopped).toEqual({ result: true })
  expect(await takeChanges()).toEqual(['POST', 'DELETE'])
})

test.each([
  [0, true],
  [500, true],
  [400, false],
])('a mandate answered with %d, and not listed, may yet get through: %s', async (status, isUnsettled) => {
  await app.addRule({ path: '/open-banking/recurring/', status })
  expect(await call(createMandate())).toMatchObject({ error: { meta: { isUnsettled } } })
})

test('a mandate whose answer is lost is not told as set up: the list can’t tell whether the bank allows it', async () => {
  await app.addRule({ method: 'POST', path: '/open-banking/recurring/', status: 0, carryOut: true })
  expect(await call(createMandate())).toMatchObject({ result: hasPlan })
})

test('a mandate that is accepted but not yet listed here is not made again', async () => {
  await failListLater(1)
  expect(await call(createMandate())).toMatchObject({ result: inForce })
  expect(await call(createMandate({ amount: '60' }))).toMatchObject({ result: hasPlan })
  expect(await takeChanges()).toEqual(['POST'])
})

test('a stopped plan is gone though the list can’t be loaded, and a new one may follow', async () => {
  await call(createMandate())
  const [plan] = getPortfolioOpenBankingPayments(app.store.getState(), portfolioId)
  await failList(1)
  expect(await call((plans) => plans.removePaymentIO({ paymentId: plan!.id, portfolioId }))).toEqual({
    result: true,
  })
  expect(await call(createMandate())).toMatchObject({ result: inForce })
  expect(await takeChanges()).toEqual(['POST', 'DELETE', 'POST'])
})

test('direct debits stand as sent until the list comes, and are stopped by the ids that it brings', async () => {
  await failListLater(1)
  await call(saveDebit())
  await failListLater(1)
  await call(saveDebit({ goal: 13 }))
  // The second form has brought the id of the first.
  expect(getDirectDebitSubscriptions(app.store.getState())).toMatchObject([
    { goal: 16 },
    { id: expect.any(Number), goal: 14 },
    { id: undefined, goal: 13, amount: '50', day_of_month: 1 },
  ])
  await app.takeRequests()
  expect(await call((plans) => plans.removeSubscriptionIO({ goal: 13 }))).toEqual({ result: true })
  const stops = (await app.takeRequests()).filter(({ method }) => method === 'DELETE')
  expect(stops).toMatchObject([{ status: 200 }])
  expect(getDirectDebitSubscriptions(app.store.getState()).map(({ goal }) => goal)).toEqual([16, 14])
})

test('a direct debit that is answered with its record is known by its id at once', async () => {
  const path = '/direct-debit/subscriptions/'
  await app.addRule({ method: 'POST', path, status: 200, body: { id: 77, amount: '50.00' }, carryOut: true })
  await failListLater(1)
  await call(saveDebit())
  expect(getDebit()).toMatchObject({ id: 77, goal: portfolioId, amount: '50.00', day_of_month: 1 })
})

test.each<[string, Call, Call]>([
  [
    'direct debit',
    saveDebit(),
    (plans) => plans.removeSubscriptionIO({ id: getDebit()!.id, goal: portfolioId }),
  ],
  [
    'mandate',
    createMandate(),
    (plans) => {
      const [plan] = getPortfolioOpenBankingPayments(app.store.getState(), portfolioId)
      return plans.removePaymentIO({ paymentId: plan!.id, portfolioId })
    },
  ],
])('a %s is stopped without a word about the loads that follow', async (_, setUp, stop) => {
  await call(setUp)
  const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
  await failList(1)
  await app.addRule({ method: 'GET', path: `/portfolios/${portfolioId}/`, status: 500, body: {} })
  expect(await call(stop)).toEqual({ result: true })
  expect(showLoadError).not.toHaveBeenCalled()
})

test('a plan that was stopped elsewhere is stopped, not a failure', async () => {
  await call(createMandate())
  const [plan] = getPortfolioOpenBankingPayments(app.store.getState(), portfolioId)
  await RecurringPaymentApi.removeOpenBankingPayment(plan!.id)
  expect(await call((plans) => plans.removePaymentIO({ paymentId: plan!.id, portfolioId }))).toEqual({
    result: true,
  })
  expect(getPortfolioOpenBankingPayments(app.store.getState(), portfolioId)).toEqual([])
})

const getDebit = () => getPortfolioDirectDebitSubscriptions(app.store.getState(), portfolioId)[0]
const makeDebitElsewhere = () => RecurringPaymentApi.createDirectDebit(debit)
const makeMandateElsewhere = () => RecurringPaymentApi.createOpenBankingPayment(mandate)
const stopDebitElsewhere = async () => {
  await call(saveDebit())
  await RecurringPaymentApi.removeDirectDebit(getDebit()!.id!)
}

test.each<[string, () => Promise<unknown>, Call, unknown, string[]]>([
  ['a direct debit made', makeDebitElsewhere, saveDebit({ amount: '60' }), 'saved', ['PATCH']],
  ['a direct debit stopped', stopDebitElsewhere, saveDebit({ id: 1, amount: '60' }), 'saved', ['POST']],
  ['a direct debit made, then a mandate', makeDebitElsewhere, createMandate(), hasPlan, []],
  ['a mandate made, then a direct debit', makeMandateElsewhere, saveDebit(), 'other_plan', []],
])('what was done elsewhere counts: %s', async (_, change, save, result, sent) => {
  await change()
  await takeChanges()
  expect(await call(save)).toMatchObject({ result })
  expect(await takeChanges()).toEqual(sent)
})

test('whoever stops a direct debit also stops the one that was set up elsewhere in its place', async () => {
  await stopDebitElsewhere()
  await makeDebitElsewhere()
  await call((plans) => plans.removeSubscriptionIO({ id: getDebit()!.id, goal: portfolioId }))
  await call((plans) => plans.fetchSavingsPlanIO())
  expect(getDebit()).toBeUndefined()
})

test('nothing is sent while nobody can tell which plans there are', async () => {
  await failList(1)
  expect(await call(saveDebit())).toMatchObject({ error: { meta: { isUnsettled: true } } })
  expect(await takeChanges()).toEqual([])
})

test('a managed portfolio names the monthly amount of its plan as it is by now', async () => {
  const goal = 16
  const getMonthly = () => getPortfolio(app.store.getState(), goal)?.monthly_deposit
  await call(saveDebit({ goal, amount: '150' }))
  expect(getMonthly()).toBe('150.00')

  await app.addRule({ method: 'PATCH', path: '**', status: 0, carryOut: true })
  await failListLater(1)
  expect(await call(saveDebit({ goal, amount: '160' }))).toHaveProperty('error')
  await call(saveDebit({ goal, amount: '160' }))
  expect(getMonthly()).toBe('160.00')

  const [plan] = getPortfolioDirectDebitSubscriptions(app.store.getState(), goal)
  await call((plans) => plans.removeSubscriptionIO({ id: plan!.id, goal }))
  expect(getMonthly()).toBeNull()
})

test.each<[string, Call, Call, string[]]>([
  ['direct debit', saveDebit(), saveDebit({ amount: '60' }), ['POST', 'PATCH']],
  ['mandate', createMandate(), createMandate({ amount: '60' }), ['POST']],
])('a second form, sent while the first still looks, adds no %s', async (_, first, second, sent) => {
  await app.addRule({ method: 'POST', path: '**', status: 0 })
  await call(first)
  await takeChanges()

  await later(10, () => call(async (plans) => (await Promise.all([first(plans), second(plans)]))[1]))
  expect(await takeChanges()).toEqual(sent)
})

test('a lost change of the day is not taken for made because the sum is there', async () => {
  await call(saveDebit())
  await app.addRule({ method: 'PATCH', path: '**', status: 0 })
  expect(await call(saveDebit({ day_of_month: '2' }))).toHaveProperty('error')
})

test('a form that waits for its turn sends nothing once the client has signed out', async () => {
  const outcome = await call((plans) => {
    const saved = saveDebit()(plans)
    session.end()
    return saved
  })
  expect(outcome).toHaveProperty('error')
  expect(await takeChanges()).toEqual([])
})
