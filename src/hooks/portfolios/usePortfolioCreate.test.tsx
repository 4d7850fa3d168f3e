import { act, renderHook } from '@testing-library/react-native'
import { PortfolioApi, QuestionnaireApi } from '@/api'
import { AnalyticService, NotificationService } from '@/services'
import {
  FeatureActions,
  getCurrentAnswers,
  getPortfolio,
  getPortfolioQuickStart,
  getQuestionnaire,
  PortfolioActions,
  QuestionnaireActions,
} from '@/store'
import { later, setUpApp, watchRequests, withStore } from '@/testing'
import { usePortfolioCreate } from './usePortfolioCreate'
import { usePortfolioIO } from './usePortfolioIO'

const app = setUpApp()
const finishRequests = watchRequests()
const showError = jest.spyOn(NotificationService, 'showError')
const trackEvent = jest.spyOn(AnalyticService, 'trackEvent')

const useAll = () => ({ ...usePortfolioCreate(), ...usePortfolioIO() })

const call = <Answer,>(run: (io: ReturnType<typeof useAll>) => Promise<Answer>) => {
  const { current } = renderHook(useAll, { wrapper: withStore(app.store) }).result
  return act(() => run(current).finally(finishRequests))
}

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  await call((io) => io.fetchPortfoliosIO())
  await app.takeRequests()
  jest.clearAllMocks()
})

/** Anna has left a General Account unfinished, and no ISA. */
const unfinished = 21

const getNew = (regulatoryType: 'GIA' | 'ISA') =>
  call((io) => io.getNewPortfolio({ portfolioType: { manageType: 'DIY', regulatoryType } }))

const countCreations = async () => (await app.takeRequests()).filter(({ method }) => method === 'POST').length

test('an unfinished portfolio of the same kind is taken up', async () => {
  expect(await getNew('GIA')).toMatchObject({ id: unfinished })
  const isa = await getNew('ISA')
  expect(await getNew('ISA')).toMatchObject({ id: isa?.id, regulatory_type: 'ISA', state: 'NEW' })
  expect(await countCreations()).toBe(1)
})

test('a new portfolio stays though the list doesn’t show it yet', async () => {
  const { data } = await PortfolioApi.fetchPortfolios()
  await app.addRule({ method: 'GET', path: '/portfolios/', status: 200, body: data, times: 9 })
  const isa = await getNew('ISA')
  expect(getPortfolio(app.store.getState(), isa!.id)).toMatchObject({ state: 'NEW' })
})

test('a new portfolio has neither the name nor the lump sum of the unfinished one', async () => {
  await PortfolioApi.update(unfinished, { title: 'World Equity' })
  await PortfolioApi.createQuickStart(unfinished, { amount: '500' })
  expect(await getNew('GIA')).toMatchObject({ id: unfinished, title: null })
  expect(getPortfolioQuickStart(app.store.getState(), unfinished)).toMatchObject({
    amount: null,
    status: 'FINISHED',
  })
})

test.each([
  ['is empty', { status: 200, body: {} }, 0],
  ['isn’t there', { status: 404, body: { error: 'not_found' } }, 0],
  ['fails to load', { status: 500, body: {} }, 1],
])('an unfinished portfolio is taken up though its planned payment %s', async (_, answer, told) => {
  const path = `/portfolios/${unfinished}/quick-start/`
  await app.addRule({ method: 'GET', path, ...answer })
  const quickStart = { amount: '500', frequency: null, start_day_week: null, day_of_month: null }
  app.store.dispatch(PortfolioActions.setUnsavedQuickStart({ portfolioId: unfinished, quickStart }))
  expect(await getNew('GIA')).toMatchObject({ id: unfinished })
  expect(showError).toHaveBeenCalledTimes(told)
  expect(getPortfolioQuickStart(app.store.getState(), unfinished).status).toBe(told ? 'ACTIVE' : undefined)
})

test('one that was completed on another device is left alone', async () => {
  await PortfolioApi.update(unfinished, { completed: true })
  expect(await getNew('GIA')).toMatchObject({ state: 'NEW' })
  expect(await countCreations()).toBe(1)
})

test('nor is one taken up while nobody can tell whether it was', async () => {
  await PortfolioApi.update(unfinished, { completed: true })
  await app.addRule({ method: 'GET', path: '/portfolios/', status: 0 })
  expect(await getNew('GIA')).toBeNull()
  expect(showError).toHaveBeenCalledTimes(1)
  expect(await countCreations()).toBe(0)
})

test('without an answer the list tells that the portfolio is there', async () => {
  await app.addRule({ method: 'POST', path: '/portfolios/', status: 0, carryOut: true })
  const portfolio = await getNew('ISA')
  expect(getPortfolio(app.store.getState(), portfolio?.id)).toMatchObject({ state: 'NEW' })
  expect(await countCreations()).toBe(1)
  expect(showError).not.toHaveBeenCalled()
})

test('when nobody can tell, the next try looks before it opens another', async () => {
  await app.addRule({ method: 'POST', path: '/portfolios/', status: 0, carryOut: true })
  await app.addRule({ method: 'GET', path: '/portfolios/', status: 500, body: {} })
  expect(await getNew('ISA')).toBeNull()
  expect(await getNew('ISA')).toMatchObject({ state: 'NEW' })
  expect(await countCreations()).toBe(1)
})

test.each([
  [0, true],
  [0, false],
  [504, true],
])('a completion that ends with %i counts if it was carried out (%s)', async (status, carryOut) => {
  await app.addRule({ method: 'PATCH', path: `/portfolios/${unfinished}/`, status, body: {}, carryOut })
  const portfolio = getPortfolio(app.store.getState(), unfinished)
  expect(await call((io) => io.completePortfolio(portfolio))).toBe(carryOut)
  const created = { manage_type: 'DIY', regulatory_type: 'GIA', preset_type: null, preset_selected: -1 }
  expect(trackEvent.mock.calls).toEqual(carryOut ? [['portfolio_created', created]] : [])
})

describe('after a completion of which nobody could tell how it ended', () => {
  const showInfo = jest.spyOn(NotificationService, 'showInfo')

  const loseCompletion = async (carryOut: boolean, failedLooks = 1) => {
    await app.addRule({ method: 'PATCH', path: `/portfolios/${unfinished}/`, status: 0, carryOut })
    await app.addRule({ method: 'GET', path: '/portfolios/', status: 0, times: failedLooks })
    expect(await call((io) => io.completePortfolio(getPortfolio(app.store.getState(), unfinished)))).toBe(
      false,
    )
  }

  test('the next try opens no twin, and says why; only a further one does', async () => {
    await loseCompletion(true, 2)
    expect(await getNew('GIA')).toBeNull()
    await call((io) => io.fetchPortfoliosIO())
    expect(await getNew('GIA')).toBeNull()
    expect(showInfo).toHaveBeenCalledTimes(1)
    expect(await countCreations()).toBe(0)
    expect(await getNew('GIA')).toMatchObject({ state: 'NEW' })
  })

  test.each([
    ['it has not arrived', false, 'GIA', 0],
    ['another account is asked for', true, 'ISA', 1],
  ] as const)('the client goes on when %s', async (_, carryOut, account, creations) => {
    await loseCompletion(carryOut)
    expect(await later(10, () => getNew(account))).toMatchObject({ state: 'NEW', regulatory_type: account })
    expect(await countCreations()).toBe(creations)
    expect(showInfo).not.toHaveBeenCalled()
  })

  test('the client goes on when they have deleted the portfolio', async () => {
    await loseCompletion(false)
    await call((io) => io.deletePortfolioIO({ portfolioId: unfinished }))
    expect(await later(10, () => getNew('GIA'))).toMatchObject({ state: 'NEW' })
  })
})

test('a ready-made portfolio is taken up only for the same preset', async () => {
  app.store.dispatch(FeatureActions.setFeatures({ features: { 'portfolio-marketplace': true } }))
  const portfolioType = { manageType: 'SELF_SELECTED', regulatoryType: 'GIA' } as const
  for (const preset of [23, 22, 23]) await call((io) => io.getNewPortfolio({ portfolioType, preset }))
  const creations = (await app.takeRequests()).filter(({ method }) => method === 'POST')
  const agreed = { preset_type: 'SELF_SELECTED', agreed_with_self_selected_terms: true }
  expect(creations.map(({ body }) => body)).toMatchObject([
    { ...agreed, preset: 23 },
    { ...agreed, preset: 22 },
  ])
})

describe('a managed portfolio', () => {
  const getManaged = (isDefaultPresetUsed?: boolean) =>
    call((io) =>
      io.getNewPortfolio({
        portfolioType: { manageType: 'MANAGED', regulatoryType: 'SIPP', isDefaultPresetUsed },
      }),
    )

  /** Answers its id. */
  const leaveHalfWay = async () => {
    const { id } = (await getManaged())!
    const clientAnswer = { id: null, goal_id: id, question_id: 306, answer_ids: [3064], value: null }
    await QuestionnaireApi.setClientAnswer(clientAnswer)
    await PortfolioApi.update(id, { initial_deposit: '500' })
    app.store.dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer }))
    await app.takeRequests()
    return id
  }

  test('is taken up with its questions, and without its old answers and amount', async () => {
    const id = await leaveHalfWay()
    expect(await getManaged()).toMatchObject({ id, preset_type: 'GROWTH', initial_deposit: null })
    expect((await QuestionnaireApi.fetchPortfolioAnswers(id)).data).toEqual([])
    expect(getQuestionnaire(app.store.getState(), id)).toHaveLength(6)
    expect(await countCreations()).toBe(0)
  })

  test('is taken up again though the platform has no answers to delete', async () => {
    const first = await getManaged()
    const refusal = { errors: [{ code: 'none', message: 'There are no answers' }] }
    await app.addRule({
      method: 'DELETE',
      path: '/questionnaire/client_answers/',
      status: 400,
      body: refusal,
    })
    expect(await getManaged()).toMatchObject({ id: first?.id })
    expect(showError).not.toHaveBeenCalled()
  })

  test('on the default preset is another one, asks nothing, and begins without the answers in hand', async () => {
    const id = await leaveHalfWay()
    await app.addRule({ path: '/questionnaire/questions/', status: 404, body: {} })
    expect((await getManaged(true))?.id).toBeGreaterThan(id)
    expect(getCurrentAnswers(app.store.getState())).toEqual({})
  })

  const failure = { status: 500, body: {} }

  test.each([
    ['its questions fail to load', 'GET', '/questionnaire/questions/', failure],
    ['it has no questions', 'GET', '/questionnaire/questions/', { status: 200, body: [] }],
    ['its old answers can’t be deleted', 'DELETE', '/questionnaire/client_answers/', failure],
  ])('is not obtained when %s', async (_, method, path, answer) => {
    const id = await leaveHalfWay()
    await app.addRule({ method, path, ...answer })
    expect(await getManaged()).toBeNull()
    expect(showError).toHaveBeenCalledTimes(1)
    expect(await countCreations()).toBe(0)
    expect(getQuestionnaire(app.store.getState(), id)).toHaveLength(6)
  })
})
