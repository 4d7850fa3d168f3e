/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

type Platform = ReturnType<typeof openPlatform>

const API = 'http://127.0.0.1/api/v0.31'

/** Signs in as the app does, and keeps the tokens of the last answer that had some. */
const signIn = async (platform: Platform, name: string, password = 'Password123') => {
  const login = { grant_type: 'password', username: `${name}@example.com`, password }
  const answer = await platform.ask(`${API}/oauth/token/`, 'POST', login)
  const withToken = (token: string) => {
    const call = (method: 'GET' | 'POST') => (path: string, body?: unknown) =>
      platform.ask(API + path, method, body, { Authorization: `Bearer ${token}` })
    return { get: call('GET'), post: call('POST') }
  }
  return { ...answer, ...withToken(answer.body.access_token), withToken }
}

const refresh = (platform: Platform, refresh_token: string) =>
  platform.ask(`${API}/oauth/token/`, 'POST', { grant_type: 'refresh_token', refresh_token })

const scopeAtSignIn = async (platform: Platform, name: string) => (await signIn(platform, name)).body.scope

test('a passed SMS code opens the account to the tokens already held', async () => {
  const platform = openPlatform()
  const tara = await signIn(platform, 'tara')
  expect(tara.body.scope).toBe('2fa_needed')
  expect(await tara.get('/client/')).toMatchObject({ status: 403, body: { error: '2fa_needed' } })
  expect((await tara.get('/oauth/2fa/auth_factors/')).body.second_auth_factors).toEqual([
    'PUSH',
    'SMS',
    'RECOVERY_CODE',
  ])
  // With push as the first factor no code is on its way yet.
  expect((await tara.post('/oauth/2fa/sms/auth/', { key: '123456' })).body).toEqual({ error: 'expired' })

  await tara.post('/oauth/2fa/sms/send/', {})
  expect((await tara.post('/oauth/2fa/sms/auth/', { key: '000000' })).body).toEqual({ error: 'invalid_key' })
  expect((await tara.post('/oauth/2fa/sms/auth/', { key: '123456', remember: false })).body).toEqual({
    scope: 'fully_authorised',
  })
  expect((await tara.get('/client/')).status).toBe(200)
  expect((await refresh(platform, tara.body.refresh_token)).body.scope).toBe('fully_authorised')
  expect((await tara.post('/oauth/2fa/sms/auth/', { key: '123456' })).body).toEqual({ error: 'expired' })
})

test('after five wrong codes only a new one helps', async () => {
  const tara = await signIn(openPlatform(), 'tara')
  await tara.post('/oauth/2fa/sms/send/', {})
  const answers = []
  for (const key of ['1', '2', '3', '4', '5', '123456']) {
    const { status, headers } = await tara.post('/oauth/2fa/sms/auth/', { key })
    answers.push([status, headers.get('retry-after')])
  }
  expect(answers).toEqual([...Array(4).fill([400, null]), [429, '30'], [429, '30']])
  await tara.post('/oauth/2fa/sms/send/', {})
  expect((await tara.post('/oauth/2fa/sms/auth/', { key: '123456' })).status).toBe(200)
})

test('another device of the client allows or denies a sign-in', async () => {
  const platform = openPlatform()
  const phone = platform.as('tara')
  const browser = await signIn(platform, 'tara')
  expect((await browser.get('/oauth/2fa/status/')).body).toEqual({ state: 'RUNNING' })
  // Who has not proven to be the client cannot answer for the client.
  expect((await browser.get('/oauth/2fa/requests/')).body).toEqual({})

  const { body: request } = await phone.get('/oauth/2fa/requests/')
  expect(request).toMatchObject({ action: 'LOGIN', device_type: 'browser' })
  await phone.post('/oauth/2fa/auth/', { key: request.token, action: 'deny' })
  expect((await browser.get('/oauth/2fa/status/')).body).toEqual({ state: 'DENIED' })
  expect((await phone.get('/oauth/2fa/requests/')).body).toEqual({})

  await browser.post('/oauth/2fa/resend/', {})
  const { body: again } = await phone.get('/oauth/2fa/requests/')
  expect((await phone.post('/oauth/2fa/auth/', { key: request.token, action: 'allow' })).body).toEqual({
    error: 'expired',
  })
  await phone.post('/oauth/2fa/auth/', { key: again.token, action: 'allow' })
  expect((await browser.get('/client/')).status).toBe(403)
  expect((await browser.get('/oauth/2fa/status/')).body).toEqual({
    state: 'ALLOWED',
    scope: 'fully_authorised',
  })
  expect((await browser.get('/client/')).status).toBe(200)
})

test('a sign-in that was given up asks nobody any more', async () => {
  const platform = openPlatform()
  await signIn(platform, 'tara')
  const tara = await signIn(platform, 'tara')
  await tara.post('/oauth/2fa/recovery_codes/auth/login/', { code: 'quiet river stone maple under cloud' })
  expect((await tara.get('/oauth/2fa/requests/')).body).toEqual({})
})

test('a new recovery phrase replaces the old one once it is confirmed', async () => {
  const platform = openPlatform()
  const old = 'quiet river stone maple under cloud'
  const tara = platform.as('tara')
  const enter = async (code: string) =>
    (await signIn(platform, 'tara')).post('/oauth/2fa/recovery_codes/auth/login/', { code })

  expect((await enter(old)).body).toMatchObject({ raw: old, scope: 'fully_authorised' })
  const first = await tara.post('/oauth/2fa/recovery_codes/')
  const second = await tara.post('/oauth/2fa/recovery_codes/')
  expect([first.body.raw, second.body.raw]).toEqual([
    'amber birch cedar delta ember frost',
    'birch cedar delta ember frost amber',
  ])
  expect((await enter(old)).status).toBe(200)
  expect((await enter(second.body.raw)).status).toBe(400)

  const confirm = `/oauth/2fa/recovery_codes/${second.body.id}/confirm/`
  expect((await tara.post(confirm)).status).toBe(200)
  expect((await tara.post(confirm)).status).toBe(200)
  expect((await enter(second.body.raw)).status).toBe(200)
  expect((await enter(old)).body).toEqual({
    errors: [{ code: 'invalid_code', message: 'Incorrect recovery phrase' }],
  })
})

test('a client told to set up two-factor gets in by each way to do so', async () => {
  const ways: Record<
    string,
    (erin: Awaited<ReturnType<typeof signIn>>, platform: Platform) => Promise<unknown>
  > = {
    SMS: async ({ post }) => {
      await post('/oauth/2fa/setup/phone_confirmation/', { phone: '+447700900777' })
      await post('/oauth/2fa/sms/auth/', { key: '123456' })
    },
    PUSH: ({ post }) =>
      post('/oauth/2fa/setup/', { factor: 'PUSH', token: 'setup-7', action: 'enable', device_id: 'd' }),
    RECOVERY_CODE: async ({ post }) => {
      const { body } = await post('/oauth/2fa/recovery_codes/')
      await post(`/oauth/2fa/setup/recovery_codes/${body.id}/confirm/`)
    },
    'the web site': (_, platform) => platform.ask('http://127.0.0.1/', 'POST'),
  }
  for (const [way, go] of Object.entries(ways)) {
    const platform = openPlatform()
    const erin = await signIn(platform, 'erin')
    expect(await erin.get('/portfolios/')).toMatchObject({
      status: 403,
      body: { error: '2fa_enable_needed' },
    })
    await go(erin, platform)
    expect([way, (await erin.get('/client/')).body.tfa]).toEqual([way, 'ENABLED'])
    expect([way, await scopeAtSignIn(platform, 'erin')]).toEqual([way, '2fa_needed'])
  }
})

test('two-factor is switched on with password and phone, throws nobody out, and is switched off', async () => {
  const platform = openPlatform()
  const other = platform.as('anna')
  const anna = await signIn(platform, 'anna')
  const wish = { password: 'Password123', action: 'enable', type: 'push_and_sms', device_id: 'd' }
  expect((await anna.post('/oauth/2fa/setup/', wish)).body).toEqual({ state: 'SMS_REQUIRED' })
  // The app goes on with the tokens of a new password check.
  const { body: tokens } = await anna.post('/oauth/reauth/', { password: 'Password123' })
  const { get, post } = anna.withToken(tokens.access_token)
  await post('/contacts/phone_confirmation/', { phone: '+44 7700 900778' })
  await post('/oauth/2fa/sms/auth/', { key: '123456' })
  expect((await get('/client/')).body).toMatchObject({ phone: '+447700900778', tfa: 'DISABLED' })
  expect((await get('/contacts/')).body[0]).toMatchObject({ phone: '+447700900778', phone_verified: true })
  expect((await post('/oauth/2fa/setup/', wish)).body).toEqual({ state: 'ENABLED' })

  expect((await other.get('/client/')).status).toBe(200)
  const next = await signIn(platform, 'anna')
  expect(next.body.scope).toBe('2fa_needed')
  // SMS is the only factor: its code is sent at once.
  expect((await next.post('/oauth/2fa/sms/auth/', { key: '123456' })).status).toBe(200)

  expect((await post('/oauth/2fa/setup/', { ...wish, action: 'disable' })).body).toEqual({
    state: 'DISABLED',
  })
  expect(await scopeAtSignIn(platform, 'anna')).toBe('fully_authorised')
})

test('the tenth wrong password blocks the sign-in until the password is reset', async () => {
  const platform = openPlatform()
  const codes = []
  for (let attempt = 1; attempt <= 10; attempt += 1) {
    codes.push((await signIn(platform, 'ANNA', 'wrong')).body.error)
  }
  expect(codes).toEqual([...Array(9).fill('password'), 'captcha'])
  expect((await signIn(platform, 'anna')).body).toEqual({ error: 'captcha' })
  await platform.ask(`${API}/client/password/reset/`, 'POST', { email: 'anna@example.com' })
  expect((await signIn(platform, 'anna')).status).toBe(200)
})

test('a refresh token works once, and a moment longer for an answer that got lost', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] })
  const platform = openPlatform()
  const { body: first } = await signIn(platform, 'anna')
  const { body: second } = await refresh(platform, first.refresh_token)
  expect((await refresh(platform, first.refresh_token)).status).toBe(200)
  jest.advanceTimersByTime(61_000)
  expect((await refresh(platform, first.refresh_token)).body).toEqual({ error: 'invalid_grant' })

  const { body: third } = await refresh(platform, second.refresh_token)
  await platform.ask(`${API}/oauth/revoke-token/`, 'POST', { token: third.refresh_token })
  expect((await refresh(platform, third.refresh_token)).body).toEqual({ error: 'invalid_grant' })
  const ping = await platform.ask(`${API}/oauth/ping/`, 'GET', undefined, {
    Authorization: `Bearer ${third.access_token}`,
  })
  expect(ping).toMatchObject({ status: 401, body: { error: 'invalid_token' } })
  jest.useRealTimers()
})

test('a password check whose answer got lost signs nobody out', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] })
  const platform = openPlatform()
  const anna = await signIn(platform, 'anna')
  await anna.post('/oauth/reauth/', { password: 'Password123' })
  jest.advanceTimersByTime(31 * 60_000)
  expect((await refresh(platform, anna.body.refresh_token)).status).toBe(200)
  jest.useRealTimers()
})

test('an access token ends after half an hour, the refresh token brings a new one', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] })
  const platform = openPlatform()
  const anna = await signIn(platform, 'anna')
  jest.advanceTimersByTime(29 * 60_000)
  expect((await anna.get('/oauth/ping/')).status).toBe(200)
  jest.advanceTimersByTime(2 * 60_000)
  expect((await anna.get('/oauth/ping/')).status).toBe(401)
  expect((await refresh(platform, anna.body.refresh_token)).status).toBe(200)
  jest.useRealTimers()
})

test('a new password signs the client out on every other device, and nobody else', async () => {
  const platform = openPlatform()
  const devices = ['anna', 'anna', 'ben'].map(platform.as)
  const passwords = { old_password: 'Password123', new_password1: 'new', new_password2: 'new' }
  await devices[0]?.post('/client/password/change/', passwords)
  const answers = await Promise.all(devices.map((device) => device.get('/client/')))
  expect(answers.map(({ status }) => status)).toEqual([200, 401, 200])
})
