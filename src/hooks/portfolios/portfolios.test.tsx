import { act, renderHook, waitFor } from '@testing-library/react-native'
import { PortfolioApi } from '@/api'
import { NotificationService } from '@/services'
import type { RootState } from '@/store'
import {
  dashboardKey,
  FeatureActions,
  fetchPortfolioIO,
  getClient,
  getPortfolio,
  getPortfolioOnboardingProgress,
  getPortfolioSecurity,
  isBatchOutdated,
  loadClient,
  NetworkActions,
} from '@/store'
import type { StartedApp } from '@/testing'
import { later, setUpApp, watchRequests, withStore } from '@/testing'
import { usePortfolio } from './usePortfolio'
import { usePortfolioHistoryIO } from './usePortfolioHistoryIO'
import { usePortfolioIO } from './usePortfolioIO'
import { usePortfolioMoneyIO } from './usePortfolioMoneyIO'
import { usePortfolioOperationsIO } from './usePortfolioOperationsIO'
import { usePortfolioPropertiesIO } from './usePortfolioPropertiesIO'
import { usePortfolioSecuritiesIO } from './usePortfolioSecuritiesIO'

type Rule = Parameters<StartedApp['addRule']>[0]

const app = setUpApp()
const finishRequests = watchRequests()
const showError = jest.spyOn(NotificationService, 'showError')

const useAll = () => ({
  ...usePortfolio(),
  ...usePortfolioIO(),
  ...usePortfolioHistoryIO(),
  ...usePortfolioMoneyIO(),
  ...usePortfolioOperationsIO(),
  ...usePortfolioPropertiesIO(),
  ...usePortfolioSecuritiesIO(),
})

const call = <Answer,>(run: (io: ReturnType<typeof useAll>) => Promise<Answer>) => {
  const { current } = renderHook(useAll, { wrapper: withStore(app.store) }).result
  return act(() => run(current).finally(finishRequests))
}

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(
    FeatureActions.setFeatures({ features: { 'altus-progress-bar': true, 'onboarding-progress-bar': true } }),
  )
  await call((io) => io.fetchPortfoliosIO())
  await app.takeRequests()
  showError.mockClear()
})

const read = <Value,>(select: (state: RootState) => Value) => select(app.store.getState())
const takePaths = async () => (await app.takeRequests()).map(({ method, path }) => `${method} ${path}`)

test('a change whose answer tells of other figures outdates what is worked out from them', async () => {
  for (const loading of [true, false])
    app.store.dispatch(NetworkActions.setIOBatchStatus({ key: dashboardKey, loading }))
  const isOutdated = () => read((state) => isBatchOutdated(state, dashboardKey))
  const rename = () => call((io) => io.updatePortfolioIO({ portfolioId: 12, data: { title: 'Growth' } }))
  await rename()
  expect(isOutdated()).toBe(false)
  await app.setClient('anna@example.com', { portfolios: { 12: { current_balance: '1.00' } } })
  await rename()
  expect(isOutdated()).toBe(true)
})

describe('target weights of a portfolio that can’t trade until they are set', () => {
  const portfolioId = 13
  const securities = [
    { security_id: 3, target_weight: '55', draft: true },
    { security_id: 5, target_weight: '45.0', draft: false },
  ]
  const path = `/portfolios/${portfolioId}/securities/`
  const lost: Rule = { method: 'PUT', path, status: 0 }
  const save = (targets = securities) =>
    call((io) => io.setPortfolioSecuritiesIO({ portfolioId, securities: targets }))
  const isHeldUp = () => read((state) => getPortfolio(state, portfolioId)?.weights_setup_needed)
  const getTarget = () => read((state) => getPortfolioSecurity(state, portfolioId, 3)?.target_weight)
  beforeEach(() => call((io) => io.fetchPortfolioSecuritiesIO({ portfolioId })))

  test.each<[string, Rule[]]>([
    ['as always', []],
    [
      'though nothing can be reloaded',
      [{ method: 'GET', path: '/portfolios/**', times: 2, status: 500, body: {} }],
    ],
    ['though the answer is lost', [{ ...lost, carryOut: true }]],
  ])('are saved %s', async (_, rules) => {
    for (const rule of rules) await app.addRule(rule)
    expect(await save()).toEqual({ result: true })
    expect([isHeldUp(), Number(getTarget())]).toEqual([false, 55])
    const sent = (await app.takeRequests()).find(({ method }) => method === 'PUT')?.body
    expect(sent).toEqual(securities.map(({ draft, ...target }) => target))
  })

  test('let orders go on though what is reloaded is from before', async () => {
    for (const [each, { data }] of [
      [`/portfolios/${portfolioId}/`, await PortfolioApi.fetchPortfolio(portfolioId)],
      [path, await PortfolioApi.fetchSecurities(portfolioId)],
    ] as const)
      await app.addRule({ method: 'GET', path: each, status: 200, body: data })
    await save()
    expect([isHeldUp(), Number(getTarget())]).toEqual([false, 55])
  })

  test('aren’t taken for saved when the call was lost, even if they are the same as before', async () => {
    await app.addRule(lost)
    const same = [
      { security_id: 3, target_weight: '60', draft: false },
      { security_id: 5, target_weight: '40', draft: false },
    ]
    expect((await save(same)).error?.meta).toEqual({ isUnanswered: true })
    expect(isHeldUp()).toBe(true)
    expect(showError).toHaveBeenCalledTimes(1)
  })

  test('outlast every load that was asked for before', async () => {
    const late = ['/portfolios/', `/portfolios/${portfolioId}/`, path]
    for (const each of late) await app.hold(each, { method: 'GET' })
    await call(async (io) => {
      const early = [
        io.fetchPortfoliosIO(),
        io.fetchPortfoliosSecuritiesIO(),
        app.store.dispatch(fetchPortfolioIO({ portfolioId })),
      ]
      for (const each of late) await app.untilAsked(each)
      await io.setPortfolioSecuritiesIO({ portfolioId, securities })
      await app.release()
      await Promise.all(early)
    })
    expect([isHeldUp(), Number(getTarget())]).toEqual([false, 55])
  })
})

describe('a portfolio is deleted', () => {
  const getIds = () => read(({ portfolio }) => portfolio.items.map(({ id }) => id))
  const lost: Rule = { method: 'DELETE', path: '/portfolios/*/', status: 0 }

  test.each<[string, number, Rule[], boolean]>([
    ['though the list can’t be reloaded', 23, [{ path: '/portfolios/', status: 500, body: {} }], true],
    ['though the answer is lost', 23, [{ ...lost, carryOut: true }], true],
    ['though a gateway gives up on the answer', 23, [{ ...lost, status: 504, carryOut: true }], true],
    ['by a try before this one', 23, [{ ...lost, status: 404, carryOut: true }], true],
    ['unless the platform refuses', 12, [], false],
    ['unless the call is lost', 23, [lost, { path: '/portfolios/', status: 500, body: {} }], false],
  ])('%s', async (_, portfolioId, rules, isDeleted) => {
    for (const rule of rules) await app.addRule(rule)
    const all = getIds()
    const others = all.filter((id) => id !== portfolioId)
    const { error } = await call(async (io) => {
      const answer = io.deletePortfolio({ portfolioId })
      expect(getIds()).toEqual(others)
      return answer
    })
    expect(error?.meta?.operation).toBe(isDeleted ? undefined : 'delete')
    expect(getIds()).toEqual(isDeleted ? others : all)
  })

  test('and doesn’t come back with a list that was asked for before', async () => {
    const list = '/portfolios/'
    await app.hold(list)
    await app.hold('/portfolios/23/')
    await call(async (io) => {
      const early = io.fetchPortfoliosIO()
      await app.untilAsked(list)
      await app.addRule({ path: list, status: 500, body: {} })
      const deletion = io.deletePortfolio({ portfolioId: 23 })
      await app.untilAsked('/portfolios/23/')
      await app.release()
      await Promise.all([early, deletion])
    })
    expect(getIds()).not.toContain(23)
  })
})

test.each([
  [true, '500.0', [500]],
  [true, '70', [500, 70]],
  [false, '500', [500, 500]],
])(
  'after an unanswered transfer of 500 (carried out: %s), one of %s is announced once',
  async (carryOut, credit, sent) => {
    await app.addRule({ path: '/topups/goal/12/', status: 0, carryOut })
    await app.addRule({ path: '/transactions/', status: 0 })
    await call((io) => io.topupIO({ portfolioId: 12, credit: '500' }))
    expect(await later(10, () => call((io) => io.topupIO({ portfolioId: 12, credit })))).toEqual({
      result: true,
    })
    const announced = (await app.takeRequests()).filter(({ method }) => method === 'POST')
    expect(announced.map(({ body }) => body)).toEqual(sent.map((each) => ({ credit: each })))
  },
)

test('AutoInvest that can’t be switched on says why', async () => {
  await call((io) => io.updatePortfolio({ portfolioId: 13, data: { is_autoinvest_enabled: true } }))
  expect(showError).toHaveBeenLastCalledWith('Set your target weights first')
})

test('the notice of an ISA transfer that was closed goes though the reload fails', async () => {
  const isAsked = () => read((state) => getPortfolio(state, 15)?.isa?.transferring_in_process)
  expect(isAsked()).toBe(true)
  await app.addRule({ method: 'GET', path: '/portfolios/15/', status: 500, body: {} })
  await call((io) => io.closeISAPanelIO({ portfolioId: 15 }))
  expect(isAsked()).toBe(false)
})

test('a part of the ISA transfers that fails leaves the others', async () => {
  await app.addRule({ path: '/portfolios/18/transfers-from-nominess/', status: 500, body: {} })
  const { error } = await call((io) => io.fetchPortfoliosISATransferProgressIO())
  expect(error).toEqual({ code: 'Something went wrong' })
  expect(read(({ portfolio }) => Object.keys(portfolio.transfers_from_nominees))).toEqual(['4', '15'])
})

test('holdings and openings of all portfolios fail in silence and keep what was there', async () => {
  await call((io) => io.fetchPortfoliosSecuritiesIO())
  const before = read(({ portfolio }) => portfolio.securities)
  await app.addRule({ path: '/portfolios/12/*/', times: 2, status: 500, body: {} })
  const [holdings, openings] = await call((io) =>
    Promise.all([io.fetchPortfoliosSecuritiesIO(), io.fetchPortfoliosOnboardingProgressIO()]),
  )
  for (const { result } of [holdings, openings]) {
    expect(result?.length).toBeGreaterThan(5)
    expect(result?.some(({ portfolioId }) => portfolioId === 12)).toBe(false)
  }
  expect(read(({ portfolio }) => portfolio.securities)).toEqual(before)
  expect(showError).not.toHaveBeenCalled()
})

describe('the next step of an opening shows', () => {
  const portfolioId = 15
  const getStep = () => read((state) => getPortfolioOnboardingProgress(state, portfolioId)).state
  const load = async (client: string, state: string) => {
    await app.setClient('anna@example.com', { client: { state: client } })
    await app.addRule({ path: `/portfolios/${portfolioId}/onboarding/`, status: 200, body: { state } })
    await call((io) => io.fetchPortfolioOnboardingProgressIO({ portfolioId }))
  }

  test('once the client, who was approved, can pay in', async () => {
    await load('COMPLETED', 'REGISTRATION_CHECK')
    await call(() => app.store.dispatch(loadClient()))
    const seen: string[] = []
    const stop = app.store.subscribe(() => {
      if (getStep() === 'MAKE_TOPUP') seen.push(read(getClient).state)
    })
    await load('APPROVED', 'MAKE_TOPUP')
    stop()
    expect([...new Set(seen)]).toEqual(['APPROVED'])
  })

  test.each([
    ['payment', 'APPROVED', 'MAKE_TOPUP', 'TOPUP_VERIFYING'],
    ['registration', 'COMPLETED', 'REGISTRATION_NOT_COMPLETED', 'REGISTRATION_CHECK'],
  ])('at once after a %s, lest the page ask for it again', async (_, client, before, after) => {
    await load(client, before)
    await call(() => app.store.dispatch(loadClient()))
    await app.takeRequests()
    await app.hold('/client/')
    const loaded = load(client, after)
    await app.untilAsked('/client/')
    expect(getStep()).toBe(after)
    await app.release()
    await loaded
  })
})

test('what is switched off is neither asked for nor shown', async () => {
  app.store.dispatch(FeatureActions.setFeatures({ features: {} }))
  const portfolioId = 15
  const answers = await call((io) =>
    Promise.all([
      io.fetchPortfolioISATransferProgressIO({ portfolioId }),
      io.fetchPortfoliosISATransferProgressIO(),
      io.fetchPortfolioOnboardingProgressIO({ portfolioId }),
      io.fetchPortfoliosOnboardingProgressIO(),
      io.closePortfoliosOnboardingProgressIO({ portfolioType: 'CASH', portfolioId: 3 }),
    ]),
  )
  expect(answers).toEqual([
    { result: [] },
    { result: {} },
    { result: { state: 'COMPLETED' } },
    { result: [] },
    { error: { code: 'incorrect_portfolio_type' } },
  ])
  expect(await takePaths()).toEqual([])
})

test('the history of a portfolio is stored as a whole or not at all', async () => {
  const portfolioId = 12
  const getHistory = () => read(({ portfolio }) => portfolio.histories[portfolioId])
  await app.addRule({ path: '/history/contributions/12/', status: 500, body: {} })
  await call((io) => io.fetchPortfolioDIYHistoryIO({ portfolioId }, { isAwaited: true }))
  expect(showError).toHaveBeenCalledTimes(1)
  expect(await takePaths()).toEqual(['GET /history/contributions/12/'])
  expect(getHistory()).toBeUndefined()

  await call((io) => io.fetchPortfolioDIYHistoryIO({ portfolioId }))
  expect(Object.keys(getHistory()!)).toEqual(['contributions', 'performance', 'paid'])
  await call((io) => io.fetchPortfolioGrowHistoryIO({ portfolioId }))
  expect(Object.keys(getHistory()!)).toEqual(['contributions', 'performance'])
})

test('a link is being switched on until the portfolio names it, however long that takes', async () => {
  await call((io) => io.changePortfolioSharingIO({ portfolioId: 12, is_enabled: false }))
  await app.takeRequests()
  await app.hold('/portfolios/12/')
  const { current } = renderHook(useAll, { wrapper: withStore(app.store) }).result
  const links: unknown[] = []
  jest.useFakeTimers({ advanceTimers: true })
  act(() => {
    current
      .changePortfolioSharingIO({ portfolioId: 12, is_enabled: true })
      .then(() => links.push(read((state) => getPortfolio(state, 12)?.share_url)))
  })
  await act(() => app.untilAsked('/portfolios/12/'))
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  jest.useRealTimers()
  await act(app.release)
  await waitFor(() => expect(links).toEqual([expect.stringContaining('http')]))
})
