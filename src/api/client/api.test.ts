import { deviceInfo, log } from '@/device'
import { NotificationService, SecurityService, StoreService } from '@/services'
import { setUpApp } from '@/testing'
import type { ApiResponse } from '../ApiResponse'
import { Auth2FAApi } from '../calls/Auth2FAApi'
import { BankAccountsApi } from '../calls/BankAccountsApi'
import { BonusApi } from '../calls/BonusApi'
import { ClientApi } from '../calls/ClientApi'
import { ContactApi } from '../calls/ContactApi'
import { HintApi } from '../calls/HintApi'
import { NotificationApi } from '../calls/NotificationApi'
import { PendingOrdersApi } from '../calls/PendingOrdersApi'
import { PortfolioApi } from '../calls/PortfolioApi'
import { QuestionnaireApi } from '../calls/QuestionnaireApi'
import { RecurringPaymentApi } from '../calls/RecurringPaymentApi'
import { TransactionApi } from '../calls/TransactionApi'
import { checkIOResponse } from '../checkIOResponse'
import { checkResponse } from '../checkResponse'
import { ContentApi } from '../outside/ContentApi'
import { HelpCentreApi } from '../outside/HelpCentreApi'
import { IdentityDocumentsApi } from '../outside/IdentityDocumentsApi'
import type { Portfolio } from '../records/portfolio'
import { TokenService } from '../tokens/TokenService'
import { api } from './api'

const app = setUpApp()
const { connections } = deviceInfo

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  await app.takeRequests()
  log.entries.length = 0
})

test('an unchanged answer comes from the cache', async () => {
  const first = await PortfolioApi.fetchPortfolios()
  const second = await PortfolioApi.fetchPortfolios()
  expect([second.ok, second.status, second.problem]).toEqual([true, 304, undefined])
  expect(second.data).toEqual(first.data)
})

test('a path asked with two queries never mixes their answers', async () => {
  const ask = (portfolio: number) => TransactionApi.fetchTransactions({ portfolio_id: [portfolio, 3] })
  const twelve = await ask(12)
  await app.hold('/transactions/')
  // The cache holds the answer about 12. The 304 for it comes when the answer about 13 has taken its place there.
  const again = ask(12)
  await app.untilAsked('/transactions/', 2)
  const thirteen = await ask(13)
  await app.release()
  const late = await again
  expect([late.status, thirteen.status]).toEqual([304, 200])
  expect(late.data).toEqual(twelve.data)
  expect(thirteen.data).not.toEqual(twelve.data)
  expect((await ask(12)).status).toBe(200)
  expect((await app.takeRequests())[0]?.query).toEqual({ portfolio_id: ['12', '3'] })
})

const toggle = () => PortfolioApi.update(15, { is_autoinvest_enabled: true })
const isOn = (portfolios?: Portfolio[]) => portfolios?.find(({ id }) => id === 15)?.is_autoinvest_enabled
const list = '/portfolios/'

test.each<[string, () => Promise<unknown>]>([
  ['a change of one of its records', toggle],
  [
    'a change that was made without an answer',
    async () => {
      await app.addRule({ path: '/portfolios/15/', method: 'PATCH', status: 0, carryOut: true })
      await toggle()
    },
  ],
  ['a change and a later list', async () => [await toggle(), await PortfolioApi.fetchPortfolios()]],
  [
    'a savings plan that has changed a record, and a load of that record',
    async () => {
      const plan = { goal: 15, amount: '50', day_of_month: '28', enable_autoinvest: true }
      await RecurringPaymentApi.createDirectDebit(plan)
      await PortfolioApi.fetchPortfolio(15)
    },
  ],
])('a list that was asked for before %s is asked for again', async (_, change) => {
  await app.hold(list)
  const early = PortfolioApi.fetchPortfolios()
  await app.untilAsked(list)
  await change()
  await app.release()
  expect(isOn((await early).data)).toBe(true)
})

test('also when the change was a questionnaire, which its portfolio follows', async () => {
  await app.hold(list)
  const early = PortfolioApi.fetchPortfolios()
  await app.untilAsked(list)
  const answers = [1043, 1061].map((id) => ({
    question_id: Math.floor(id / 10),
    answer_ids: [id],
    value: null,
  }))
  await QuestionnaireApi.deleteClientAnswers(16)
  await QuestionnaireApi.clientAnswersBatch({ goal_id: 16, answers })
  await app.release()
  expect((await early).data?.find(({ id }) => id === 16)?.preset).toBe(3)
})

test('the record of a client who sets up a second factor meanwhile is asked for again', async () => {
  await app.hold('/client/')
  const early = ClientApi.fetch()
  await app.untilAsked('/client/')
  await Auth2FAApi.setup({ factor: 'PUSH', token: 'setup-1', action: 'enable' })
  await app.release()
  expect((await early).data?.tfa).toBe('ENABLED')
})

test('all panels are asked for again when those of the client have been loaded since', async () => {
  await app.signOut()
  await app.logIn('ben')
  await app.takeRequests()
  await app.hold('/notifications/panels/')
  const early = NotificationApi.fetchNotificationPanels()
  await app.untilAsked('/notifications/panels/')
  await BonusApi.claimBonus()
  await NotificationApi.fetchNotificationPanels({ scope: 'CLIENT' })
  await app.release()
  const codes = (await early).data?.map(({ code }) => code)
  expect([codes?.length, codes?.includes('claim-bonus')]).toEqual([expect.any(Number), false])
})

test("a change's late answer doesn't take back what was changed since", async () => {
  await app.hold('/portfolios/12/', { method: 'PATCH' })
  const renamed = PortfolioApi.update(12, { title: 'Other' })
  await app.untilAsked('/portfolios/12/')
  await PortfolioApi.update(12, { is_autoinvest_enabled: false })
  await app.release()
  expect((await renamed).data).toMatchObject({ title: 'Other', is_autoinvest_enabled: false })
})

test('a list is right after many changes in a row', async () => {
  await app.hold(list, { times: 5 })
  const answer = PortfolioApi.fetchPortfolios()
  for (const times of [1, 2, 3, 4, 5]) {
    await app.untilAsked(list, times)
    await PortfolioApi.update(12, { title: `${times}` })
    await app.release()
  }
  expect((await answer).data?.find(({ id }) => id === 12)?.title).toBe('5')
})

test('a list waits for a change that the screen shows already', async () => {
  await app.hold('/portfolios/display-settings/')
  const display = { is_hidden: true, position: 3 }
  const moved = PortfolioApi.changePortfoliosDisplaySettings({ portfolios: { 12: display } })
  await app.untilAsked('/portfolios/display-settings/')
  const answer = PortfolioApi.fetchPortfolios()
  await app.untilAsked(list)
  await app.release()
  expect((await answer).data?.find(({ id }) => id === 12)?.display).toMatchObject(display)
  await moved
})

test('a load is asked once while nothing overtakes it, or only a change of another record', async () => {
  await app.hold('/portfolios/12/')
  const load = PortfolioApi.fetchPortfolio(12)
  await app.untilAsked('/portfolios/12/')
  await PortfolioApi.update(13, { title: 'Other' })
  await app.release()
  await load
  expect((await app.takeRequests()).map(({ method }) => method)).toEqual(['GET', 'PATCH'])
})

test('while a refresh is on its way, a change has a connection of its own and a later load leaves next', async () => {
  const inUse = jest.spyOn(StoreService.bridge!, 'getDataLoadedStatus').mockReturnValue(true)
  const most = connections - 1
  const [holdings, client] = ['/portfolios/12/securities/', '/client/']
  await app.hold(holdings, { times: connections })
  const refresh = Array.from({ length: 30 }, () => PortfolioApi.fetchSecurities(12))
  await app.untilAsked(holdings, most)
  const page = [ClientApi.fetch(), HintApi.fetchHints()]
  await ClientApi.update({ agreed_with_terms: 5 })
  const getSent = async () => (await app.readRequests()).map(({ method, path }) => `${method} ${path}`)
  const first = Array.from({ length: most }, () => `GET ${holdings}`)
  expect(await getSent()).toEqual([...first, `PATCH ${client}`])
  await app.release()
  await Promise.all([...refresh, ...page])
  expect((await getSent()).slice(most + 1, most + 3)).toEqual([`GET ${client}`, 'GET /hints/'])
  inUse.mockRestore()
})

test('answers that come after the sign-out are stored nowhere and told to nobody', async () => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await app.hold('/client/', { times: 20 })
  const underWay = Array.from({ length: 20 }, () => ClientApi.fetch())
  await app.untilAsked('/client/', 3)
  await app.signOut()
  await app.logIn('ben')
  // Neither waits for those, nor finds any sent in Ben's name.
  await HintApi.fetchHints()
  expect((await app.readRequests()).filter(({ path }) => path === '/client/')).toHaveLength(connections)
  await app.release()
  const answers = await Promise.all(underWay)
  for (const answer of answers) {
    expect([answer.ok, answer.status, answer.data]).toEqual([false, 401, undefined])
    expect([checkResponse(answer), checkIOResponse(answer)]).toEqual([false, false])
  }
  expect(showError).not.toHaveBeenCalled()
  expect(JSON.stringify(app.store.getState())).not.toContain('anna')
})

test("a refused change isn't repeated in the name of the next client", async () => {
  await app.expire()
  await app.hold('/client/', { method: 'PATCH' })
  const change = ClientApi.update({ agreed_with_terms: 5 })
  await app.untilAsked('/client/')
  await app.signOut()
  await app.logIn('ben')
  await app.release()
  expect((await change).status).toBe(401)
  const changes = (await app.takeRequests()).filter(({ method }) => method === 'PATCH')
  expect(changes.map(({ status }) => status)).toEqual([401])
})

test('pictures and statements go as files', async () => {
  const picture = 'data:image/png;base64,iVBORw0KGgo='
  expect((await ClientApi.uploadAvatar(picture)).data?.avatar).toContain('/assets/uploads/')
  expect((await BankAccountsApi.uploadFile(3, 'data:application/pdf;base64,JVBERi0=')).ok).toBe(true)
  const [avatar, statement] = await app.takeRequests()
  expect(avatar?.body).toEqual({ avatar: { filename: 'avatar.jpg', type: 'image/png', size: 8 } })
  expect(statement?.body).toEqual({
    bank_statement: { filename: '3.pdf', type: 'application/pdf', size: 5 },
  })
  expect((await ClientApi.uploadAvatar('blob:gone')).problem).toBe('FILE_ERROR')
})

test('photos for the identity check go with a token of their own', async () => {
  const [owner] = (await ContactApi.getContacts()).data ?? []
  const { data } = await ContactApi.generateOnFidoToken(owner?.id ?? 0)
  const photo = { type: 'passport', side: 'front', fileUri: 'data:image/jpeg;base64,/9j/' }
  expect((await IdentityDocumentsApi.uploadDocument(data?.token ?? '', photo)).ok).toBe(true)
  expect((await IdentityDocumentsApi.uploadLivePhoto(data?.token ?? '', photo.fileUri)).ok).toBe(true)
  expect((await app.takeRequests()).at(-2)?.body).toEqual({
    file: { filename: 'photo.jpeg', type: 'image/jpeg', size: 3 },
    side: 'front',
    type: 'passport',
    validate_image_quality: 'true',
    sdk_source: 'onfido_web_sdk',
  })
})

test('a request names the client, the build and the installation', async () => {
  await HintApi.fetchHints()
  const [{ headers } = { headers: {} }] = (await app.takeRequests()) as { headers: Record<string, string> }[]
  expect(headers['x-debug']).toMatch(/^ClientID=null;BuildNumber=\d+;Version=[^;]*;DeviceID=[0-9a-f]{16}$/)
  expect(headers.authorization).toBe(`Bearer ${SecurityService.getAccessToken()}`)
})

test('outside services get no token of the platform', async () => {
  const stories = await ContentApi.fetchUserStories(['common', 'isa-promo-season-group-a'])
  expect(stories.data?.data?.map(({ group }) => group)).toContain('isa-promo-season-group-a')
  expect((await ContentApi.fetchCollectionStories()).data?.data).not.toHaveLength(0)
  expect((await ContentApi.fetchPortfolioCollectionsStories()).data?.data).not.toHaveLength(0)
  expect((await ContentApi.fetchBonuses()).data?.data).toBeDefined()
  expect((await HelpCentreApi.fetchSIPPTransfersArticles()).data?.articles).not.toHaveLength(0)
  const requests = await app.takeRequests()
  expect(requests).toHaveLength(5)
  for (const { headers } of requests) {
    expect(headers['x-debug']).toBeUndefined()
    expect(headers.authorization ?? '').not.toContain(SecurityService.getAccessToken())
  }
})

test('a deprecated version, a time limit and a broken connection are answers too', async () => {
  await app.addRule({ path: '/hints/', status: 410, body: { error: 'deprecated' } })
  expect((await HintApi.fetchHints()).status).toBe(410)
  expect(app.store.getState().app.isAPIVersionDeprecated).toBe(true)

  await app.hold('/hints/')
  const late = await api.get('/hints/', undefined, { timeout: 50 })
  expect([late.ok, late.status, late.problem]).toEqual([false, undefined, 'TIMEOUT_ERROR'])

  await app.addRule({ path: '/hints/', status: 0 })
  const broken = await HintApi.fetchHints()
  expect([broken.ok, broken.status, broken.problem]).toEqual([false, undefined, 'CONNECTION_ERROR'])
})

const page = '<html><body>Welcome to the hotel’s network</body></html>'
const fault = '{"error":"maintenance"}'

test.each<[string, () => Promise<ApiResponse<unknown>>, string[], string[]]>([
  ['nothing', () => PendingOrdersApi.submitPendingOrder(1), ['', 'null', '{}', '"OK"'], [page, 'OK', fault]],
  [
    'a record',
    ClientApi.fetch,
    ['{"id":1,"error":""}'],
    [page, fault, '{"id":', '', 'null', '{}', '[]', '"OK"'],
  ],
  ['a record that can be empty', HintApi.fetchHints, ['{}'], [page, fault, '', 'null', '[]']],
  ['a list', PendingOrdersApi.fetchPendingOrders, ['[]', '[{"id":1}]'], [page, '', 'null', '{}', '[null]']],
  ['a list that can be missing', () => PortfolioApi.fetchSecurities(12), ['', 'null', '[]'], [page, '{}']],
])('for a call that reads %s, a success with anything else is no answer', async (_, call, good, odd) => {
  for (const text of [...good, ...odd]) {
    await app.addRule({ path: '/**', status: 200, text, headers: { ETag: `"${good.includes(text)}"` } })
    const { ok, status } = await call()
    expect([text, ok, status]).toEqual(good.includes(text) ? [text, true, 200] : [text, false, undefined])
  }
  expect(Object.values(app.store.getState().network.cache).map(({ etag }) => etag)).not.toContain('"false"')
  expect(log.entries.filter(({ name }) => name === 'message')).toHaveLength(odd.length)
})

test.each<[string, unknown, unknown]>([
  ['{"id":7,"title":"Growth"}', { id: 7, title: 'Growth' }, undefined],
  ['[{"id":7}]', undefined, [{ id: 7 }]],
  ...['', '{}', '[]', '{"status":"ok"}'].map((text): [string, undefined, undefined] => [
    text,
    undefined,
    undefined,
  ]),
])(
  'a change that is answered with %s is made, and what it has stored is used',
  async (text, record, list) => {
    await app.addRule({ path: '/**', status: 200, text, times: 2 })
    expect(await api.recordIfAny.post('/contacts/')).toMatchObject({ ok: true, data: record })
    expect(await api.listIfAny.put('/contacts/1/addresses/')).toMatchObject({ ok: true, data: list })
  },
)

test('a refusal keeps its words, whatever the call reads', async () => {
  const body = { errors: [{ code: 'invalid', message: 'No' }] }
  await app.addRule({ path: '/contacts/', status: 400, body })
  expect(await api.recordIfAny.post('/contacts/')).toMatchObject({ ok: false, status: 400, data: body })
})

test.each([page, '', '{}', fault])(
  'a renewal of the token that is answered with %j signs nobody out',
  async (text) => {
    const token = SecurityService.getRefreshToken()
    await app.expire()
    await app.addRule({ path: '/oauth/token/', status: 200, text })
    expect(await TokenService.refresh()).toBe('fully_authorised')
    expect(SecurityService.getRefreshToken()).toBe(token)
    expect((await ClientApi.fetch()).ok).toBe(true)
  },
)
