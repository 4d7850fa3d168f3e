/*
 * Checks that planned payments which the platform doesn't know of yet, or doesn't know to be paid,
 * reach it in the end. The upkeep runs next to `usePlannedPayment` on one store, against a test
 * platform whose answers can be made to fail or be held back. A test brings about some news, by a
 * failed save or a paid portfolio, and then compares three things: what the store has, what the
 * platform holds and which requests were sent. A refresh makes the upkeep try again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { PortfolioApi } from '@/api'
import { NotificationService } from '@/services'
import {
  AppActions,
  getPortfolioQuickStart,
  getUnsavedQuickStart,
  learn,
  loadPortfolios,
  loadQuickStarts,
  PortfolioActions,
} from '@/store'
import { aPortfolio, setUpApp, withStore } from '@/testing'
import { usePlannedPayment } from '../portfolios/usePlannedPayment'
import { usePlannedPaymentsUpkeep } from './usePlannedPaymentsUpkeep'

const app = setUpApp()
const path = '/portfolios/17/quick-start/'
const lumpSum = { amount: '200', frequency: null, start_day_week: null, day_of_month: null }

const draw = () =>
  renderHook(
    () => {
      usePlannedPaymentsUpkeep()
      return usePlannedPayment()
    },
    { wrapper: withStore(app.store) },
  ).result.current

/**
 * What the app shows, which may be ahead of the platform; `getHeld` asks the platform itself.
 */
const getLocal = () => getPortfolioQuickStart(app.store.getState(), 17)
const getHeld = async () => (await act(() => PortfolioApi.fetchQuickStart(17))).data
/**
 * A new refresh time changes the value that the upkeep watches, so it runs even if the news is the
 * same as before.
 */
const refresh = () => act(() => void app.store.dispatch(AppActions.refresh({ isForced: true })))
const readChanges = async (method: string) =>
  (await act(app.readRequests)).filter((request) => request.method === method && request.path === path)

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  await app.store.dispatch(learn(['portfolios']))
})

test('a lump sum is finished once its portfolio has been paid into, if not at once, then with a refresh', async () => {
  await PortfolioApi.createQuickStart(17, lumpSum)
  await app.store.dispatch(loadQuickStarts())
  draw()
  refresh()
  // Nothing has been paid in yet, so there is no news and the plan stays as it is.
  expect(getLocal()).toMatchObject({ status: 'ACTIVE' })

  await app.addRule({ method: 'PATCH', path, status: 500, body: {} })
  // The date of a first top-up is what turns the lump sum into `paid` news, without any refresh.
  const portfolio = aPortfolio({ id: 17, first_topup: '2026-11-19' })
  act(() => void app.store.dispatch(PortfolioActions.setPortfolio({ portfolio })))
  await waitFor(async () => expect(await readChanges('PATCH')).toHaveLength(1))
  expect(await getHeld()).toMatchObject({ status: 'ACTIVE' })
  refresh()
  await waitFor(() => expect(getLocal()).toMatchObject({ status: 'FINISHED' }))
  expect(await getHeld()).toMatchObject({ amount: '200.00', status: 'FINISHED' })
})

test('what is to be told of two portfolios is told once, in whatever order they are listed', async () => {
  const look = jest.spyOn(PortfolioApi, 'fetchQuickStarts')
  const portfolios = [17, 18].map((id) => aPortfolio({ id, first_topup: '2026-11-19' }))
  for (const { id } of portfolios) await PortfolioApi.createQuickStart(id, lumpSum)
  await app.store.dispatch(loadQuickStarts())
  // While this answer is held back no plan can become finished, so the news stays the same between
  // the two listings below.
  await app.hold('/portfolios/quick-start/')
  draw()
  look.mockClear()
  for (const listed of [portfolios, [...portfolios].reverse()])
    act(() => void app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: listed })))
  // Both orders give `17 paid,18 paid` once sorted, so the second listing changes nothing that the
  // upkeep watches.
  expect(look).toHaveBeenCalledTimes(1)
  await act(app.release)
  look.mockRestore()
})

test('a planned payment that couldn’t be saved holds all the same, and is saved later', async () => {
  await app.store.dispatch(loadPortfolios())
  const plan = { amount: '120', frequency: 'MONTHLY', start_day_week: null, day_of_month: '15' } as const
  app.store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart: plan }))
  await app.addRule({ method: 'POST', path, status: 500, body: {}, times: 2 })
  const { savePlannedPayment } = draw()
  await act(() => savePlannedPayment(17))
  // The first request is the client's own save. Its failure makes the plan `unsaved` news, which
  // sends the second one; when that fails too the news is unchanged, so nothing more is sent
  // before a refresh.
  await waitFor(async () => expect(await readChanges('POST')).toHaveLength(2))
  // The platform's list doesn't have it yet.
  await act(() => app.store.dispatch(loadQuickStarts()))
  expect(getLocal()).toMatchObject({ ...plan, status: 'ACTIVE' })

  refresh()
  await waitFor(async () => expect(await getHeld()).toMatchObject({ frequency: 'MONTHLY', day_of_month: 15 }))
  // The number 15 in place of the text '15' shows that the platform's answer has replaced the
  // local plan.
  await waitFor(() => expect(getLocal()).toMatchObject({ day_of_month: 15 }))
  // The local plan also has a status, which the upkeep takes off before sending; otherwise the
  // later bodies would differ from the first.
  expect((await readChanges('POST')).map(({ body }) => body)).toEqual([plan, plan, plan])
})

test('a planned payment that the platform refuses is told, and not sent for ever', async () => {
  const showError = jest.spyOn(NotificationService, 'showError')
  await app.store.dispatch(loadPortfolios())
  await app.addRule({ method: 'POST', path, status: 500, body: {} })
  // Comes into play after the single 500, and lasts long enough to refuse any further attempts,
  // which the count below would then show.
  await app.addRule({ method: 'POST', path, status: 400, body: { amount: ['Too much'] }, times: 9 })
  const { savePlannedPayment } = draw()
  await act(() => savePlannedPayment(17))
  await waitFor(() => expect(showError).toHaveBeenCalledTimes(1))
  refresh()
  expect(getUnsavedQuickStart(app.store.getState(), 17)).toBeUndefined()
  // One failed save and one refused retry: the refusal drops the unsaved plan, so the refresh
  // finds nothing to send.
  expect(await readChanges('POST')).toHaveLength(2)
})

test('a plan that the client has made on another device meanwhile isn’t replaced by an unsaved one', async () => {
  await app.store.dispatch(loadPortfolios())
  await app.addRule({ method: 'POST', path, status: 500, body: {}, times: 2 })
  const { savePlannedPayment } = draw()
  await act(() => savePlannedPayment(17))
  await waitFor(async () => expect(await readChanges('POST')).toHaveLength(2))
  // Goes past the store, as a plan made on another device would.
  await act(() => PortfolioApi.createQuickStart(17, lumpSum))
  refresh()
  await waitFor(() => expect(getLocal()).toMatchObject({ amount: '200.00' }))
  // The upkeep fetches the platform's plans first and then reads the news again. By then the
  // unsaved plan has given way to the newer one, and nothing is sent.
  expect(getUnsavedQuickStart(app.store.getState(), 17)).toBeUndefined()
  expect(await getHeld()).toMatchObject({ amount: '200.00' })
})

test('an unsaved plan replaces the one that the client had before', async () => {
  await app.store.dispatch(loadPortfolios())
  await PortfolioApi.createQuickStart(17, lumpSum)
  // The store knows the old plan before the new one is made, so finding it on the platform again
  // doesn't count as a change from elsewhere.
  await app.store.dispatch(loadQuickStarts())
  const plan = { ...lumpSum, amount: '120' }
  app.store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart: plan }))
  await app.addRule({ method: 'POST', path, status: 500, body: {} })
  const { savePlannedPayment } = draw()
  await act(() => savePlannedPayment(17))
  // One failure is used up by the save itself, so the upkeep's retry succeeds without a refresh.
  await waitFor(async () => expect(await getHeld()).toMatchObject({ amount: '120.00' }))
})
