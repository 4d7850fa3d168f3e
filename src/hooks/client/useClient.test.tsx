/*
 * Runs the client hooks against the app from `setUpApp` and judges them by the requests sent, the
 * state of the store and the entries in the log. `run` draws a hook and waits for one of its
 * functions, while `signIn` logs in without any hook and drops the requests of that login. Rules
 * added with `app.addRule` replace single answers, among them lost ones, to show what the hooks
 * make of a change whose outcome is unclear.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ClientApi, NotificationApi, TokenService } from '@/api'
import { log } from '@/device'
import { afterInteractions, NotificationService, navigationRef, SecurityService } from '@/services'
import { ClientActions, FeatureActions, getFeature, getSignUpErrors, NotificationActions } from '@/store'
import { aClient, setUpApp, withStore } from '@/testing'
import { useClient } from './useClient'
import { useClientIO } from './useClientIO'
import { useSetup2FA } from './useSetup2FA'

const password = 'Password123'

const app = setUpApp()

// A sign-up waits for the stacks of a signed-in client, which nobody draws here.
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routeNames: ['Main'], routes: [{}] } as never)

beforeEach(async () => {
  await app.reset()
  // Emptied in place, because the log is one shared array and the tests look through all of its
  // entries.
  log.entries.length = 0
})

/** Draws the hook and runs one of its functions to the end. */
const run = <Hook, Answer>(useHook: () => Hook, start: (hook: Hook) => Promise<Answer>) => {
  // The function comes from the first render, and each `run` draws the hook anew. Whatever has to
  // outlast a call must therefore live outside the component.
  const { result } = renderHook(useHook, { wrapper: withStore(app.store) })
  return act(() => start(result.current))
}
const signIn = async (name = 'anna') => {
  await TokenService.login(`${name}@example.com`, password)
  await app.takeRequests()
}
const toCalls = (requests: Awaited<ReturnType<typeof app.takeRequests>>) =>
  requests.map(({ method, path }) => `${method} ${path}`)
const takeCalls = async () => toCalls(await app.takeRequests())
const getState = () => app.store.getState()

describe('a sign-up', () => {
  const fields = {
    type: 'INDIVIDUAL' as const,
    email: 'zoe@example.com',
    password,
    agreed_with_privacy_policy: 1,
    agreed_with_promo_notifications: false,
  }

  test('happens once, is told to everybody, and leads into the first journey', async () => {
    // The second call comes while the first is still running; together they may send only one
    // POST.
    await run(useClient, ({ createClient }) => Promise.all([createClient(fields), createClient(fields)]))
    expect(await takeCalls()).toEqual(['POST /client/'])
    expect([getState().auth.scope, getState().navigation.flow.name]).toEqual([
      'fully_authorised',
      'client-new',
    ])
    await new Promise<void>((resolve) => afterInteractions(resolve))
    const told = log.entries.filter(({ name }) => name === 'sign_up').map(({ kind }) => kind)
    expect(told[0]).toBe('appsFlyer')
    expect(told).toContain('amplitude')
    // Searches the entries as one text, so the password would be found in any field of any event.
    expect(JSON.stringify(log.entries)).not.toContain(password)
  })

  test.each([
    ['ticked', true, ['POST /client/', 'PATCH /notifications/PROMO/']],
    ['left empty', false, ['POST /client/']],
  ])('follows its own box, %s, not that of a login before', async (_, agreed, calls) => {
    // Left over from an earlier login, and set to the opposite of what the sign-up must start
    // with.
    app.store.dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(true))
    let isAgreedAtSignIn: boolean | undefined
    const stop = app.store.subscribe(() => {
      // `??=` keeps the value from the first store change that has a scope, even when it is false,
      // so later changes can't hide what held at the moment of signing in.
      if (getState().auth.scope) isAgreedAtSignIn ??= getState().notification.promoNotificationsAgreedAtLogin
    })
    await run(useClient, ({ createClient }) =>
      createClient({ ...fields, agreed_with_promo_notifications: agreed }),
    )
    stop()
    // False in both rows: a ticked box travels in the PATCH request, not in the flag that belongs
    // to logins.
    expect(isAgreedAtSignIn).toBe(false)
    // The PATCH isn't waited for by `createClient`, so it may come later. The requests are read
    // here and taken only afterwards, since `waitFor` repeats the comparison and needs the POST to
    // be there each time.
    await waitFor(async () => expect(toCalls(await app.readRequests())).toEqual(calls))
    await app.takeRequests()
  })

  test('doesn’t wait for the platform to note that the newcomer agrees to offers', async () => {
    // Holds the answer back until the test calls this. If `createClient` waited for it, the `run`
    // below would never end.
    let answer = () => {}
    jest.spyOn(NotificationApi, 'updateNotification').mockReturnValueOnce(
      new Promise((resolve) => {
        answer = () =>
          resolve({ ok: true, status: 200, data: undefined, headers: {}, config: { headers: {} } })
      }),
    )
    await run(useClient, ({ createClient }) =>
      createClient({ ...fields, agreed_with_promo_notifications: true }),
    )
    expect(getState().navigation.flow).toMatchObject({
      name: 'client-new',
      parameters: { isPromoAgreed: true },
    })
    await act(async () => answer())
  })

  test('tells what is wrong with the fields', async () => {
    // Anna already has an account, so this address is refused. The errors go to the store by
    // field, and neither a scope nor a journey may appear.
    await run(useClient, ({ createClient }) => createClient({ ...fields, email: 'anna@example.com' }))
    expect(getSignUpErrors(getState())).toEqual({ email: ['This email is already in use'] })
    expect([getState().auth.scope, getState().navigation.flow.name]).toEqual(['', ''])
  })

  test('without both tokens signs nobody in', async () => {
    // An access token and a scope, but no second token: the status of 200 alone must not count as
    // a sign-up.
    const body = { id: 9, access_token: 'a', scope: 'fully_authorised' }
    await app.addRule({ path: '/client/', method: 'POST', status: 200, body })
    await run(useClient, ({ createClient }) => createClient(fields))
    expect([getState().auth.scope, SecurityService.hasAccessToken()]).toEqual(['', false])
    expect(log.entries.filter(({ name }) => name === 'sign_up')).toEqual([])
  })
})

test('promo codes are left alone while they are switched off', async () => {
  await signIn()
  app.store.dispatch(FeatureActions.setFeatures({ features: { promocode: false } }))
  // Makes sure that the switch has taken effect, as the empty list of calls below would otherwise
  // say little.
  expect(getFeature(getState(), 'promocode')).toBe(false)
  // `initializeClient` returns at once while the client's id is null, and the test would then pass
  // without reaching the promo codes.
  app.store.dispatch(ClientActions.setClient({ client: aClient() }))
  await run(useClient, ({ initializeClient }) => initializeClient())
  expect(await takeCalls()).toEqual([])
})

test('a signed declaration reloads what it opens up', async () => {
  await signIn()
  // One of the three reloads fails, yet the signature stands and the caller gets no error.
  await app.addRule({ path: '/allowances/', status: 500, body: {} })
  const { error } = await run(useClient, ({ signDeclaration }) => signDeclaration({ declaration: 'SIPP' }))
  expect(error).toBeUndefined()
  expect(await takeCalls()).toEqual([
    'POST /client/declaration/sign/',
    'GET /allowances/',
    'GET /client/',
    'GET /portfolios/',
  ])
  expect(getState().client.content.agreed_with_sipp_declaration).not.toBeNull()
})

// Each row also names the other declaration, which has to stay unsigned.
test.each([
  ['ISA', { should_sign_isa_declaration: false, agreed_with_sipp_declaration: null }],
  ['SIPP', { should_sign_isa_declaration: true, agreed_with_sipp_declaration: expect.any(String) }],
] as const)(
  'the %s declaration counts as signed when the client cannot be reloaded, or is answered as before',
  async (declaration, signed) => {
    await signIn('ben')
    // The record from before the signature. It is put back into the store for each round, so that
    // the signature of the first can't help the second, and it is also the outdated answer of the
    // second round.
    const { data } = await ClientApi.fetch()
    for (const answer of [
      { status: 500, body: {} },
      { status: 200, body: data },
    ]) {
      app.store.dispatch(ClientActions.setClient({ client: data! }))
      await app.addRule({ method: 'GET', path: '/client/', ...answer })
      await run(useClient, ({ signDeclaration }) => signDeclaration({ declaration }))
      expect(getState().client.content).toMatchObject(signed)
    }
  },
)

test.each([
  ['ISA', true],
  ['ISA', false],
  ['SIPP', true],
  ['SIPP', false],
] as const)(
  'the %s declaration without an answer is told as it ended (signed: %s)',
  async (declaration, carryOut) => {
    await signIn('ben')
    // `carryOut` decides whether the platform signs although its answer is lost. The look-up that
    // follows has to find out: signed gives no error, unsigned gives one.
    await app.addRule({ path: '/client/declaration/sign/', status: 0, carryOut })
    const { error } = await run(useClient, ({ signDeclaration }) => signDeclaration({ declaration }))
    expect(!error).toBe(carryOut)
  },
)

test('a declaration that has got through unseen is not signed again', async () => {
  await signIn('ben')
  await app.addRule({ path: '/client/declaration/sign/', status: 502, carryOut: true })
  // The look-up after the 502 fails as well, so the first try can't tell how it ended and reports
  // an error. The second try looks before it signs, finds the signature and sends no other POST,
  // which leaves one POST and two GETs.
  await app.addRule({ method: 'GET', path: '/client/', status: 0 })
  const sign = () => run(useClientIO, ({ signDeclarationIO }) => signDeclarationIO({ declaration: 'SIPP' }))
  expect((await sign()).error).toBeDefined()
  expect((await sign()).error).toBeUndefined()
  expect(await takeCalls()).toEqual(['POST /client/declaration/sign/', 'GET /client/', 'GET /client/'])
})

test.each([
  ['a wrong old one', { status: 400, body: { old_password: ['Incorrect password'] } }, 'Incorrect password'],
  ['no reason', { status: 400, body: {} }, 'Password change failed'],
  ['no answer', { status: 0 }, 'Something went wrong'],
])('a password that stays, with %s', async (_, answer, text) => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await signIn()
  await app.addRule({ path: '/client/password/change/', ...answer })
  const passwords = { old_password: 'x', new_password: 'NewPassword1', confirm_password: 'NewPassword1' }
  const { error } = await run(useClientIO, ({ changePasswordIO }) => changePasswordIO(passwords))
  // The code is the same in all three cases; only the text of the toast tells the reasons apart.
  expect(error?.code).toBe('Something went wrong')
  expect(showError.mock.lastCall).toEqual([text])
})

test('a refused promo code is explained on its field, not in a toast', async () => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await signIn()
  const { error } = await run(useClientIO, ({ applyPromocodeStatusIO }) =>
    applyPromocodeStatusIO({ promocode: 'ODD' }),
  )
  expect(error?.message).toEqual(expect.any(String))
  expect(showError).not.toHaveBeenCalled()
})

// The action follows from the state in the store: DISABLED asks to enable, ENABLED to disable.
// SMS_REQUIRED is only a step on the way, so the store stays at DISABLED until the platform
// answers ENABLED.
test.each([
  ['DISABLED', 'enable', 'SMS_REQUIRED', 'DISABLED'],
  ['DISABLED', 'enable', 'ENABLED', 'ENABLED'],
  ['ENABLED', 'disable', 'DISABLED', 'DISABLED'],
] as const)('two-factor that is %s: %s gives %s', async (before, action, state, tfa) => {
  await signIn()
  app.store.dispatch(ClientActions.setTwoFactor({ state: before }))
  await app.addRule({ path: '/oauth/2fa/setup/', status: 200, body: { state } })
  const { result } = await run(useSetup2FA, ({ setup2FA }) => setup2FA(password))
  expect(result).toEqual({ state })
  const [setup, check] = await app.takeRequests()
  expect([setup?.body, check?.path]).toMatchObject([{ action, type: 'push_and_sms' }, '/oauth/reauth/'])
  expect(getState().client.content.tfa).toBe(tfa)
})
