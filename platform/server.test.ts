/** @jest-environment node */
import type { Platform } from './server'
import { startPlatform } from './server'
import { send as sendRequest } from './testing/send'

const API = '/api/v0.31'
const FORM = 'application/x-www-form-urlencoded'

let platform: Platform
let token: string

const send = async (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) => {
  const answer = await sendRequest(method, platform.url + path, {
    headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json', ...headers },
    ...(body !== undefined && { body: typeof body === 'string' ? body : JSON.stringify(body) }),
  })
  return { ...answer, body: answer.text ? JSON.parse(answer.text) : null }
}
const get = (path: string, headers?: Record<string, string>) => send('GET', API + path, undefined, headers)
const post = (path: string, body?: unknown) => send('POST', API + path, body)
const control = async (method: string, path: string, body?: unknown) => {
  const answer = await send(method, `/__control/${path}`, body)
  if (answer.status !== 200) throw new Error(answer.text)
  return answer.body
}

const signIn = async (name: string) => {
  const form = `username=${name}@example.com&password=Password123&grant_type=password&device_id=d&client_id=app`
  return (await send('POST', `${API}/oauth/token/`, form, { 'Content-Type': FORM })).body
}

beforeAll(async () => {
  platform = await startPlatform({ port: 0 })
})
afterAll(() => platform.stop())
beforeEach(async () => {
  await control('POST', 'reset', { today: '2026-03-02' })
  token = (await signIn('anna')).access_token
})

test('an unchanged answer is not sent again', async () => {
  const first = await get('/portfolios/12/')
  const etag = first.headers.etag ?? ''
  const again = await get('/portfolios/12/', { 'If-None-Match': etag })
  expect([again.status, again.text, again.headers['cache-control']]).toEqual([304, '', 'no-store'])
  await post('/topups/goal/12/', { credit: 5 })
  await send('PATCH', `${API}/portfolios/12/`, { title: 'Renamed' })
  expect((await get('/portfolios/12/', { 'If-None-Match': etag })).status).toBe(200)
})

test('a path is spelt exactly, but for doubled slashes and the version', async () => {
  const statuses = []
  for (const path of [`${API}//portfolios//12/`, '/api/v0.27/portfolios/12/', `${API}/portfolios/12`]) {
    statuses.push((await send('GET', path)).status)
  }
  expect(statuses).toEqual([200, 200, 404])
})

test('a browser may read every answer, refusals included', async () => {
  const preflight = await send('OPTIONS', `${API}/client/`)
  const refused = await get('/portfolios/1/')
  expect([preflight.status, refused.status]).toEqual([204, 404])
  for (const { headers } of [preflight, refused]) {
    expect(headers['access-control-allow-origin']).toBe('*')
    expect(headers['access-control-allow-headers']).toContain('If-None-Match')
  }
})

test('a call needs a valid token and a passed second factor', async () => {
  const tara = await signIn('tara')
  const half = { Authorization: `Bearer ${tara.access_token}` }
  const erin = { Authorization: `Bearer ${(await signIn('erin')).access_token}` }
  expect(await get('/client/', { Authorization: 'Bearer null' })).toMatchObject({
    status: 401,
    body: { error: 'invalid_token' },
  })
  expect(await get('/client/', half)).toMatchObject({ status: 403, body: { error: '2fa_needed' } })
  expect(await get('/client/', erin)).toMatchObject({ status: 403, body: { error: '2fa_enable_needed' } })
  expect((await get('/oauth/2fa/auth_factors/', half)).status).toBe(200)
  expect((await get('/dicts/options/', { Authorization: 'Bearer null' })).status).toBe(200)
})

test('a body that cannot be read is refused, and the next call is answered', async () => {
  const broken = await post('/withdrawals/goal/12/', '{"debit":')
  expect([broken.status, broken.body.errors[0].code]).toEqual([400, 'invalid'])
  expect((await get('/portfolios/12/')).status).toBe(200)
})

test('a rule answers as often as told, without effect unless it carries out', async () => {
  const topup = { credit: 5 }
  await control('POST', 'rules', { path: '/topups/goal/*/', status: 500, body: { error: 'down' } })
  await control('POST', 'rules', { path: '/topups/**', status: 502, carryOut: true })
  const statuses = []
  for (const _ of [1, 2, 3]) statuses.push((await post('/topups/goal/12/', topup)).status)
  expect(statuses).toEqual([500, 502, 200])
  expect((await get('/transactions/?portfolio_id=12&types=topup')).body.total).toBe('1410.00')
})

test('a connection breaks before or after the effect', async () => {
  await control('POST', 'rules', { path: '/topups/goal/12/', status: 0 })
  await control('POST', 'rules', { path: '/topups/goal/12/', status: 0, carryOut: true })
  await expect(post('/topups/goal/12/', { credit: 5 })).rejects.toThrow()
  await expect(post('/topups/goal/12/', { credit: 7 })).rejects.toThrow()
  expect((await get('/transactions/?portfolio_id=12&types=topup')).body.total).toBe('1407.00')
})

test('delays swap two answers; each shows what held when it was asked for', async () => {
  await control('POST', 'rules', { path: '/portfolios/12/', method: 'GET', delay: [600_000, 0] })
  const order: string[] = []
  const ask = async (name: string) => {
    const { body } = await get('/portfolios/12/')
    order.push(`${name} ${body.title}`)
  }
  const first = ask('first')
  while (!(await control('GET', 'requests?method=GET&path=/portfolios/12/')).length);
  await send('PATCH', `${API}/portfolios/12/`, { title: 'Renamed' })
  await ask('second')
  await control('POST', 'release')
  await first
  expect(order).toEqual(['second Renamed', 'first Global growth'])
})

test('a rule for the whole API leaves pictures and outside services alone', async () => {
  await control('POST', 'rules', { path: '**', times: 9, status: 410, body: { error: 'deprecated' } })
  expect((await get('/client/')).body).toEqual({ error: 'deprecated' })
  expect((await send('GET', '/content/api/common-site-datum/')).status).toBe(200)
  await control('DELETE', 'rules')
  expect((await get('/client/')).status).toBe(200)
})

test('tokens expire on demand, and so do the means to renew them', async () => {
  const renew = async ({ refresh_token }: { refresh_token: string }) => {
    const form = `client_id=app&refresh_token=${refresh_token}&grant_type=refresh_token&device_id=d`
    return (await send('POST', `${API}/oauth/token/`, form, { 'Content-Type': FORM })).status
  }
  const tokens = await signIn('anna')
  await control('POST', 'expire', { email: 'ben@example.com' })
  expect((await get('/client/')).status).toBe(200)
  await control('POST', 'expire', { email: 'anna@example.com' })
  expect((await get('/client/')).status).toBe(401)
  expect(await renew(tokens)).toBe(200)
  await control('POST', 'expire', { refresh: true })
  expect(await renew(tokens)).toBe(400)
})

test('received requests are listed with what they held, without those of the test itself', async () => {
  await control('DELETE', 'requests')
  await get('/transactions/?types=income&types=fee&date_to=2026-01-01')
  await post('/topups/goal/12/', { credit: 5 })
  const all = await control('GET', 'requests')
  expect(all).toMatchObject([
    { method: 'GET', path: '/transactions/', query: { types: ['income', 'fee'], date_to: '2026-01-01' } },
    { method: 'POST', body: { credit: 5 }, status: 200, email: 'anna@example.com' },
  ])
  expect(await control('GET', 'requests?method=post&path=/topups/**')).toEqual([all[1]])
})

test('what a test sets for a client holds, figures included', async () => {
  const state = await control('PATCH', 'clients/anna@example.com', {
    portfolios: { 12: { title: 'Set', withdrawable_cash: '5.00' } },
    orders: { 1: null },
    bank_accounts: { 3: null, 2: { state: 'AWAITING_APPROVAL' } },
    allowances: { isa: { remaining_allowance: '1.00' } },
  })
  expect(Object.keys(state.bank_accounts)).toEqual(['1', '2'])
  expect((await post('/withdrawals/goal/12/', { debit: '5.01' })).status).toBe(400)
  expect((await get('/portfolios/12/')).body).toMatchObject({ title: 'Set', withdrawable_cash: '5.00' })
  // The cash of the removed order is back.
  expect((await get('/portfolios/14/')).body).toMatchObject({ safe_withdrawable_cash: '300.50' })
  expect((await get('/allowances/')).body.isa.remaining_allowance).toBe('1.00')
})

test.each([
  ['PATCH', 'clients/anna@example.com', { portfolio: {} }, 'portfolio'],
  ['GET', 'clients/nobody@example.com', undefined, 'nobody@example.com'],
  ['POST', 'rules', { path: '**', state: 500 }, 'state'],
  ['POST', 'rules', '{', 'JSON'],
  ['POST', 'bank', { approve: true }, 'open'],
  ['GET', 'rule', undefined, 'no such'],
])('a mistake in a control call is named: %s %s', async (method, path, body, text) => {
  const answer = await send(method, `/__control/${path}`, body)
  expect([answer.status, answer.body]).toEqual([400, { error: expect.stringContaining(text) }])
})
