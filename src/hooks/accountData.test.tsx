/*
 * Runs the data hooks for contacts, identity checks, marketing, reports and stories against the
 * test app, and checks the store, the requests sent and the messages shown. A test usually sets a
 * rule for the service's answer, calls one hook function through run, and then looks at the
 * result. The app is reset and signed in anew before each test.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { Client } from '@/api'
import { ContactApi } from '@/api'
import { NotificationService } from '@/services'
import { ClientActions, FeatureActions, getReports, getStories } from '@/store'
import { aClient, setUpApp, watchRequests, withStore } from '@/testing'
import { useContactOperations } from './contacts/useContactOperations'
import { useOnFidoIO } from './contacts/useOnFidoIO'
import { useMarketingIO } from './marketing/useMarketingIO'
import { useReportIO } from './reports/useReportIO'
import { useStory } from './stories/useStory'

const app = setUpApp()
const finishRequests = watchRequests()

const showError = jest.spyOn(NotificationService, 'showError')

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  // Empties the log of the requests made by the sign-in, so that a test finds only its own.
  await app.takeRequests()
  showError.mockClear()
})

/** Draws the hook and runs one of its functions to the end. */
const run = <Hook, Answer>(useHook: () => Hook, start: (hook: Hook) => Promise<Answer>) => {
  // The finishing step runs inside act whether the function succeeds or fails, and finally passes
  // the original answer on, so callers can read its error or result.
  const { result } = renderHook(useHook, { wrapper: withStore(app.store) })
  return act(() => start(result.current).finally(finishRequests))
}

describe('reports', () => {
  const document = { title: 'Statement', type: 'STATEMENT', format: 'PDF', year: 2025 }
  const modified = '2026-01-05T10:00:00Z'

  test.each([
    ['ready', 'documents/1.pdf', true],
    ['still in the making', null, false],
  ])('in their older form are read too: %s', async (_, url, is_generated) => {
    // An empty set of flags leaves 'reports-v4' off, which selects the older address.
    app.store.dispatch(FeatureActions.setFeatures({ features: {} }))
    await app.addRule({ path: '/client/documents/', status: 200, body: [{ ...document, modified, url }] })
    await run(useReportIO, ({ fetchReportsIO }) => fetchReportsIO())
    const [report] = getReports(app.store.getState())
    // The older form has neither a title for the type nor a period: the type itself and the
    // modification time fill those fields. Whether the report is generated follows from the url,
    // so null gives false.
    expect(report).toEqual({
      ...document,
      url,
      modified,
      is_generated,
      type_title: 'STATEMENT',
      date_from: modified,
      date_to: modified,
    })
  })

  // The flag changes after the hook is drawn and before it fetches. A flag remembered from the
  // drawing would still ask for the older address.
  test('follow the flag as it is when they are asked for', async () => {
    await run(useReportIO, ({ fetchReportsIO }) => {
      app.store.dispatch(FeatureActions.setFeatures({ features: { 'reports-v4': true } }))
      return fetchReportsIO()
    })
    expect((await app.takeRequests()).map(({ path }) => path)).toEqual(['/reports/'])
  })
})

test('nobody misses a referral link that does not come', async () => {
  await app.addRule({ path: '/marketing/referrals/share-link-data/', status: 500, body: {} })
  // The failure is returned to the caller but not shown to the client.
  const { error } = await run(useMarketingIO, ({ fetchReferralCodeIO }) => fetchReferralCodeIO())
  expect(error).toBeDefined()
  expect(showError).not.toHaveBeenCalled()
})

// Two loads overlap: the first is held, the second finishes, and then the first is released.
// Stories 1 and 2 belong to the second load, so a late answer that overwrote them would fail the
// test.
test('the stories of earlier groups are dropped when they come late', async () => {
  await run(useStory, async ({ fetchClientDashboardStories }) => {
    const path = '/content/api/user-stories/'
    // The query limits the hold to the first load; holding the whole path would also block the SME
    // load awaited below.
    await app.hold(path, { query: { 'filters[$or][1][group][$eq]': 'isa-promo-season-group-a' } })
    const loadFor = (type: Client['type']) => {
      app.store.dispatch(ClientActions.setClient({ client: aClient({ type, state: 'NEW' }) }))
      return fetchClientDashboardStories()
    }
    const earlier = loadFor('INDIVIDUAL')
    // The client may change only once the first request is under way, or there would be no
    // outdated answer to drop.
    await app.untilAsked(path)
    await loadFor('SME')
    await app.release()
    await earlier
  })
  expect(getStories(app.store.getState(), 'dashboard').map(({ id }) => id)).toEqual([1, 2])
})

test('stories stay when the content service answers without any', async () => {
  const load = () => run(useStory, ({ fetchClientDashboardStories }) => fetchClientDashboardStories())
  expect((await load()).result?.length).toBeGreaterThan(0)
  const stories = getStories(app.store.getState(), 'dashboard')
  expect(stories.length).toBeGreaterThan(0)
  await app.addRule({ path: '/content/api/user-stories/', status: 200, body: {} })
  expect(await load()).toEqual({ error: { code: 'empty_response' } })
  // toBe compares the reference: the list must be the very one from before, not an equal copy.
  expect(getStories(app.store.getState(), 'dashboard')).toBe(stories)
})

// A successful change ends with a fresh load of the panels. After a refusal the PATCH stays the
// last request, and no success is announced.
test.each([
  ['a changed e-mail', {}, ['Email successfully changed'], 'GET /notifications/panels/'],
  ['a refused e-mail', { status: 400, body: {} }, [], 'PATCH'],
])('%s', async (_, answer, toasts, lastCall) => {
  const showSuccess = jest.spyOn(NotificationService, 'showSuccess').mockClear()
  const [owner] = (await ContactApi.getContacts()).data ?? []
  // The successful row has no status, so it adds no rule and meets the platform's ordinary answer.
  if ('status' in answer) await app.addRule({ path: '/contacts/*/', ...answer })
  await run(useContactOperations, ({ changeEmail }) =>
    changeEmail({ id: String(owner?.id), email: 'new@example.com' }),
  )
  expect(showSuccess.mock.calls.flat()).toEqual(toasts)
  const { method, path } = (await app.takeRequests()).at(-1)!
  expect(`${method} ${path}`).toContain(lastCall)
})

// A complaint about glare wins over the error's type, here 'odd'. Without such a field the type
// becomes the code, and status 0, no answer at all, becomes 'network'.
test.each([
  [
    'glare',
    { status: 422, body: { error: { type: 'odd', fields: { detect_glare: ['x'] } } } },
    'detect_glare',
  ],
  [
    'another refusal',
    { status: 422, body: { error: { type: 'expired_token', fields: {} } } },
    'expired_token',
  ],
  ['no way to the service', { status: 0 }, 'network'],
])('a photo of a document meets %s', async (_, answer, code) => {
  await app.addRule({ path: '/identity/v3.4/documents/', ...answer })
  const document = { type: 'passport', fileUri: 'data:image/jpeg;base64,/9j/' }
  const { error } = await run(useOnFidoIO, ({ sendDocumentIO }) => sendDocumentIO('token', document))
  expect(error?.code).toBe(code)
})
