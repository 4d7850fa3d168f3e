import { log } from '@/device'
import { NotificationService, SecurityService } from '@/services'
import { setUpApp } from '@/testing'
import { HintApi } from '../calls/HintApi'
import { TokenService } from './TokenService'

const password = 'Password123'

const app = setUpApp()
let showError: jest.SpyInstance

beforeAll(() => {
  showError = jest.spyOn(NotificationService, 'showError')
})

beforeEach(async () => {
  await app.reset()
  showError.mockClear()
  log.entries.length = 0
})

const signIn = async (name = 'anna') => {
  const scope = await TokenService.login(`${name}@example.com`, password)
  await app.takeRequests()
  return scope
}

const getScope = () => app.store.getState().auth.scope
const isLogoutWanted = () => app.store.getState().auth.isLogout

/** "POST /oauth/token/ refresh_token 200" */
const takeCalls = async () =>
  (await app.takeRequests()).map(({ method, path, body, status }) =>
    [method, path, (body as { grant_type?: string } | null)?.grant_type, status].filter(Boolean).join(' '),
  )

const ping = 'GET /oauth/ping/'
const refresh = 'POST /oauth/token/ refresh_token'
const login = 'POST /oauth/token/ password'
const check = 'POST /oauth/reauth/'

test('twenty requests with an expired token renew it once, and those that were refused are repeated once', async () => {
  await signIn()
  await app.expire()
  const answers = await Promise.all(Array.from({ length: 20 }, () => HintApi.fetchHints()))
  expect(answers.every(({ ok }) => ok)).toBe(true)

  const calls = await takeCalls()
  expect(calls.filter((call) => !call.includes('/hints/'))).toEqual([`${ping} 401`, `${refresh} 200`])
  const isRefused = (call: string) => call === 'GET /hints/ 401'
  expect(calls.filter(isRefused).length).toBeGreaterThan(1)
  expect(calls.filter((call) => call.includes('/hints/') && !isRefused(call))).toHaveLength(20)
})

test('a refused refresh asks for the sign-out, and tells no secret', async () => {
  await signIn()
  await app.expire(true)
  const answer = await HintApi.fetchHints()
  expect([answer.ok, answer.status]).toEqual([false, 401])
  expect(isLogoutWanted()).toBe(true)
  expect(await takeCalls()).toEqual(['GET /hints/ 401', `${ping} 401`, `${refresh} 400`])

  const told = JSON.stringify(log.entries)
  expect(told).toContain('client error')
  for (const secret of [SecurityService.getAccessToken(), SecurityService.getRefreshToken(), password])
    expect(told).not.toContain(secret)
})

test('a refresh that the token endpoint refuses without a reason asks for the sign-out', async () => {
  await signIn()
  await app.expire()
  await app.addRule({ path: '/oauth/token/', status: 401, text: '' })
  expect(await TokenService.refresh()).toBe('')
  expect(isLogoutWanted()).toBe(true)
})

test.each([500, 429, 410, 415, 0])('a refresh answered with %i signs nobody out', async (status) => {
  await signIn()
  await app.expire()
  await app.addRule({ path: '/oauth/token/', status, body: { error: 'odd' }, times: 2 })
  expect(await TokenService.refresh()).toBe('fully_authorised')
  expect([getScope(), isLogoutWanted()]).toEqual(['fully_authorised', false])
})

test('a refresh whose answer is lost is sent again while its token is still taken', async () => {
  await signIn()
  await app.expire()
  await app.addRule({ path: '/oauth/token/', status: 0, carryOut: true })
  const { ok } = await HintApi.fetchHints()
  expect(ok).toBe(true)
})

test.each([
  ['a proxy’s page', { status: 403, text: '<html>Forbidden</html>' }],
  ['a proxy without a word', { status: 407, text: '' }],
  ['a gateway that knows no such page', { status: 404, text: '' }],
  ['a time limit', { status: 408, body: {} }],
])('a refresh that meets %s signs nobody out', async (_, answer) => {
  await signIn()
  await app.expire()
  await app.addRule({ path: '/oauth/token/', ...answer })
  await TokenService.refresh()
  expect([getScope(), isLogoutWanted()]).toEqual(['fully_authorised', false])
})

test('a login ends the refresh of before, a refresh during a login begins with its ping', async () => {
  await signIn()
  await app.expire()
  const scopes = await Promise.all([
    TokenService.refresh(),
    TokenService.login('tara@example.com', password),
    TokenService.refresh(),
    TokenService.refresh(),
  ])
  expect(scopes).toEqual(['', '2fa_needed', '2fa_needed', '2fa_needed'])
  expect(await takeCalls()).toEqual([`${login} 200`, `${ping} 200`])
})

test.each([
  ['refresh', '/oauth/token/', () => app.expire().then(TokenService.refresh)],
  ['login', '/oauth/token/', () => TokenService.login('tara@example.com', password)],
  ['password check', '/oauth/reauth/', () => TokenService.identify(password)],
])(
  'the answer to a %s that comes after the sign-out signs nobody in, and its tokens end',
  async (_, path, ask) => {
    await signIn()
    await app.hold(path)
    const answer = ask()
    await app.untilAsked(path)
    await app.signOut()
    await app.release()
    expect(await answer).toBe('')
    expect([getScope(), SecurityService.hasAccessToken(), SecurityService.getRefreshToken()]).toEqual([
      '',
      false,
      null,
    ])
    await app.untilAsked('/oauth/revoke-token/')
  },
)

test('nobody who signs in waits for the requests of the client before', async () => {
  await signIn()
  await app.expire()
  await app.hold('/oauth/ping/')
  const hung = TokenService.refresh()
  await app.signOut()
  expect(await TokenService.login('ben@example.com', password)).toBe('fully_authorised')
  await app.release()
  expect(await hung).toBe('')
})

test('while a two-factor set-up is required, a refresh renews the token without a ping', async () => {
  expect(await signIn('erin')).toBe('2fa_enable_needed')
  await TokenService.refresh()
  expect(await takeCalls()).toEqual([`${refresh} 200`])
})

test('a wrong password gets one toast, by login and by check', async () => {
  expect(await TokenService.login('anna@example.com', 'wrong')).toBe('')
  await signIn()
  expect(await TokenService.identify('wrong')).toBe('')
  expect(showError.mock.calls).toEqual([
    ["User with this pair of email and password wasn't found"],
    ['Incorrect password'],
  ])
  expect(await TokenService.identify(password)).toBe('fully_authorised')
})

test('an expired token is renewed before the password is called unchecked', async () => {
  await signIn()
  await app.expire()
  expect(await TokenService.identify(password)).toBe('fully_authorised')
  expect(await takeCalls()).toEqual([`${check} 401`, `${refresh} 200`, `${check} 200`])
  expect(showError).not.toHaveBeenCalled()
})

test('a wrong password that is refused with a 401 counts as wrong once', async () => {
  await signIn()
  await app.addRule({ path: '/oauth/reauth/', status: 401, body: { error: 'wrong_password' }, times: 2 })
  expect(await TokenService.identify('wrong')).toBe('')
  expect(await takeCalls()).toEqual([`${check} 401`])
  expect(showError.mock.calls).toEqual([['Incorrect password']])
})
