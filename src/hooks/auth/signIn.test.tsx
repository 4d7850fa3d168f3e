import { act, renderHook, waitFor } from '@testing-library/react-native'
import { AuthApi, NotificationApi } from '@/api'
import { log } from '@/device'
import { AnalyticService, NotificationService, navigationRef, SecurityService } from '@/services'
import { AppActions, NotificationActions } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { giveUpSignUp, isSigningUp } from '../client/signUpGate'
import { useClient } from '../client/useClient'
import { use2FA } from './use2FA'
import { useAuthIO } from './useAuthIO'
import { useLogin } from './useLogin'

const password = 'Password123'

const app = setUpApp()

// A sign-up waits for the stacks of a signed-in client, which nobody draws here.
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routeNames: ['Main'], routes: [{}] } as never)

const draw = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper: withStore(app.store) }).result

beforeEach(async () => {
  await draw(useAuthIO).current.logout()
  await app.reset()
  log.entries.length = 0
})

const takePaths = async () => (await app.takeRequests()).map(({ path }) => path)
const getFlow = () => app.store.getState().navigation.flow
const login = (name: string, secret = password) =>
  draw(useLogin).current.login({ email: `${name}@example.com`, password: secret })
const getFields = (name: string) => ({
  type: 'INDIVIDUAL' as const,
  email: `${name}@example.com`,
  password,
  agreed_with_privacy_policy: 1,
  agreed_with_promo_notifications: false,
})
const signUp = (name: string) => {
  const { createClient } = draw(useClient).current
  return act(() => createClient(getFields(name)))
}

test('a wrong password gets one toast and nothing else happens', async () => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await login('anna', 'wrong')
  expect(showError.mock.calls).toEqual([["User with this pair of email and password wasn't found"]])
  expect(await takePaths()).toEqual(['/oauth/token/'])
})

test('a password that is enough reloads the flags and starts no journey', async () => {
  await login('anna')
  expect(await takePaths()).toEqual(['/oauth/token/', '/features/'])
  expect(getFlow().name).toBe('')
})

test.each([
  ['with', {}, '+447700900456'],
  ['without', { path: '/oauth/2fa/details/', status: 500 }, undefined],
])('the second step of the login starts %s the phone number', async (_, rule, phone) => {
  if ('path' in rule) await app.addRule(rule)
  await login('tara')
  await waitFor(() => expect(getFlow()).toMatchObject({ name: 'auth-2fa-login', parameters: { phone } }))
  expect(app.store.getState().auth.auth_factors).toEqual(['PUSH', 'SMS', 'RECOVERY_CODE'])
})

test.each([
  ['a broken platform', { status: 500, body: {} }],
  ['no answer', { status: 0 }],
])('without the factors (%s) the client is told and signed out', async (_, answer) => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await app.addRule({ path: '/oauth/2fa/auth_factors/', ...answer })
  await login('tara')
  expect(showError).toHaveBeenLastCalledWith('Something went wrong')
  expect([app.store.getState().auth.scope, getFlow().name, SecurityService.hasAccessToken()]).toEqual([
    '',
    '',
    false,
  ])
})

describe('a client who has stopped before the second step', () => {
  const stopHalfway = async () => {
    await login('tara')
    await waitFor(() => expect(getFlow().name).toBe('auth-2fa-login'))
  }

  test.each([
    ['a sign-in', () => login('anna'), 'fully_authorised'],
    ['a refused sign-in', () => login('anna', 'wrong'), ''],
    ['a sign-up', () => signUp('zoe'), 'fully_authorised'],
  ])('is signed out by %s', async (_, enter, scope) => {
    await stopHalfway()
    const token = SecurityService.getRefreshToken()
    await app.takeRequests()
    await enter()
    expect(app.store.getState().auth.scope).toBe(scope)
    expect(JSON.stringify(app.store.getState())).not.toContain('+447700900456')
    await waitFor(async () => {
      const revoked = (await app.takeRequests()).filter(({ path }) => path === '/oauth/revoke-token/')
      expect(revoked).toMatchObject([{ body: { token } }])
    })
  })

  test("doesn't take the next one's tick for offers along", async () => {
    await stopHalfway()
    app.store.dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(true))
    await login('anna')
    expect(app.store.getState().notification.promoNotificationsAgreedAtLogin).toBe(true)
  })
})

describe('a try to get in that is answered after the next one has begun', () => {
  const creation = { method: 'POST', path: '/client/' }
  const tokens = '/oauth/token/'
  const phrases = '/oauth/2fa/recovery_codes/auth/login/'
  const revocation = '/oauth/revoke-token/'
  /** The first answer waits until `app.release()`. */
  const late = { delay: 600_000 }

  /** Both forms stay drawn, like a screen below one that was opened later. */
  const drawForms = () => {
    const [client, form] = [draw(useClient), draw(useLogin)]
    return {
      signUp: (name: string) =>
        client.current.createClient({ ...getFields(name), agreed_with_promo_notifications: true }),
      logIn: (name: string, secret = password) =>
        form.current.login({ email: `${name}@example.com`, password: secret }),
      enterPhrase: draw(use2FA).current.authWithRecoveryCode,
    }
  }
  type Forms = ReturnType<typeof drawForms>

  test.each<[string, Parameters<typeof app.addRule>[0][], (forms: Forms) => Promise<void>, boolean]>([
    ['a sign-up', [{ ...creation, ...late }], ({ signUp }) => signUp('zoe'), true],
    ['a refused sign-up', [{ ...creation, ...late }], ({ signUp }) => signUp('ben'), false],
    [
      'a lost sign-up',
      [{ ...creation, ...late, status: 0, carryOut: true }],
      ({ signUp }) => signUp('zed'),
      false,
    ],
    [
      'the look after a lost sign-up',
      [
        { ...creation, status: 0, carryOut: true },
        { path: tokens, ...late },
      ],
      ({ signUp }) => signUp('zara'),
      true,
    ],
    ['a sign-in', [{ path: tokens, ...late }], ({ logIn }) => logIn('ben'), true],
    ['a sign-in with a second step', [{ path: tokens, ...late }], ({ logIn }) => logIn('tara'), true],
    [
      'the second step of a sign-in',
      [{ path: phrases, ...late }],
      async ({ logIn, enterPhrase }) => {
        await logIn('tara')
        await enterPhrase('quiet river stone maple under cloud')
      },
      false,
    ],
    ['a refused sign-in', [{ path: tokens, ...late }], ({ logIn }) => logIn('ben', 'wrong'), false],
  ])('leaves the client alone, and its tokens end: %s', async (_, rules, enter, revoked) => {
    const showError = jest.spyOn(NotificationService, 'showError').mockClear()
    for (const rule of rules) await app.addRule(rule)
    const forms = drawForms()
    await act(async () => {
      const earlier = enter(forms)
      await app.untilAsked(rules.at(-1)!.path)
      await forms.logIn('anna')
      const [token, before] = [SecurityService.getRefreshToken(), app.store.getState()]
      await app.takeRequests()
      expect([before.auth.scope, isSigningUp()]).toEqual(['fully_authorised', false])

      await app.release()
      await earlier
      if (revoked) await app.untilAsked(revocation)
      expect(SecurityService.getRefreshToken()).toBe(token)
      const { auth, navigation } = app.store.getState()
      expect([auth, navigation]).toEqual([before.auth, before.navigation])
      expect(showError).not.toHaveBeenCalled()
      expect(log.entries.filter(({ name }) => name === 'sign_up' || name === 'identify')).toEqual([])
      const sent = await app.takeRequests()
      expect(sent.map(({ path }) => path)).toEqual(revoked ? [revocation] : [])
      expect(JSON.stringify(sent.map(({ body }) => body))).not.toContain(token)
    })
  })

  describe('is a sign-up with another password and another answer about offers: the last ones hold', () => {
    const chosen = 'Newcomer123'

    test.each<[string, Parameters<typeof app.addRule>[0][], number]>([
      ['the first was made, and its answer is late', [{ ...creation, ...late }], 1],
      ['the client had left the page before the first was answered', [], 1],
      [
        'the first was made unseen',
        [
          { ...creation, status: 0, carryOut: true },
          { path: tokens, status: 0 },
        ],
        1,
      ],
      ['the first never arrived', [{ ...creation, status: 0 }], 1],
      [
        'both are lost, the second was made',
        [
          { ...creation, status: 0 },
          { ...creation, status: 0, carryOut: true },
        ],
        1,
      ],
      [
        'the change of the password gets no answer',
        [
          { ...creation, ...late },
          { path: '/client/password/change/', status: 0, carryOut: true },
        ],
        2,
      ],
    ])('%s', async (_, rules, presses) => {
      for (const rule of rules) await app.addRule(rule)
      const { result, unmount } = renderHook(useClient, { wrapper: withStore(app.store) })
      const fields = getFields('zoe')
      await act(async () => {
        const { current } = result
        const earlier = current.createClient({ ...fields, agreed_with_promo_notifications: true })
        if (rules[0]?.delay) await app.untilAsked(creation.path)
        if (rules.length === 0) giveUpSignUp()
        if (!rules[0]?.delay) await earlier
        for (let press = 0; press < presses; press += 1)
          await current.createClient({ ...fields, password: chosen })
        await app.release()
        await earlier
      })
      unmount()
      expect([app.store.getState().auth.scope, getFlow().name]).toEqual(['fully_authorised', 'client-new'])
      expect((await AuthApi.login(fields.email, chosen)).ok).toBe(true)
      await waitFor(async () => {
        const { data } = await NotificationApi.fetchNotifications()
        expect(data).toContainEqual({ type: 'PROMO', enabled: false })
      })
      // AppsFlyer starts once it knows the client, and refuses what comes before.
      const told = log.entries.filter(({ kind }) => kind === 'appsFlyer').map(({ name }) => name)
      expect(told).toEqual(['setUserId', 'sign_up'])
      expect(JSON.stringify([log.entries, app.store.getState()])).not.toMatch(/Password123|Newcomer123/)
    })
  })

  test('lets the client in who leaves a sign-up while its answer is being stored', async () => {
    const { setRefreshToken } = SecurityService
    jest.spyOn(SecurityService, 'setRefreshToken').mockImplementationOnce(async (token) => {
      await setRefreshToken(token)
      giveUpSignUp()
    })
    await signUp('zoe')
    expect([app.store.getState().auth.scope, getFlow().name]).toEqual(['fully_authorised', 'client-new'])
  })

  test('holds up no sign-up with a corrected address', async () => {
    await app.addRule({ ...creation, ...late })
    const forms = drawForms()
    await act(async () => {
      const earlier = forms.signUp('zo')
      await app.untilAsked(creation.path)
      await forms.signUp('zoe')
      const token = SecurityService.getRefreshToken()
      await app.release()
      await earlier
      expect([SecurityService.getRefreshToken(), getFlow().name]).toEqual([token, 'client-new'])
      await app.untilAsked(revocation)
    })
    const told = log.entries.filter(({ kind, name }) => kind === 'appsFlyer' && name === 'sign_up')
    expect(told).toHaveLength(1)
  })
})

test('signing out forgets everything here before the platform is told', async () => {
  await login('anna')
  app.store.dispatch(AppActions.setBaseURL('https://platform.example.com'))
  const token = SecurityService.getRefreshToken()
  const resetAnalytics = jest.spyOn(AnalyticService, 'reset').mockClear()
  await app.takeRequests()

  const { current } = draw(useAuthIO)
  const isDone = current.logout()
  expect(app.store.getState().auth.scope).toBe('')
  expect([SecurityService.getAccessToken(), SecurityService.getRefreshToken()]).toEqual([null, null])
  expect(resetAnalytics).toHaveBeenCalledTimes(1)
  await isDone
  await current.logout()

  const requests = await app.takeRequests()
  expect(requests.map(({ path, body }) => [path, (body as { token: string }).token])).toEqual([
    ['/oauth/revoke-token/', token],
  ])
  expect(app.store.getState().app.baseURL).toBe('https://platform.example.com')
})

describe('a recovery phrase at the login', () => {
  const path = '/oauth/2fa/recovery_codes/auth/login/'
  const refusal = { code: 'invalid_code', message: 'Incorrect recovery phrase' }

  test.each([
    ['that is wrong', { status: 401, body: { errors: [refusal] } }, { error: refusal }, '2fa_needed'],
    [
      'without a scope in the answer',
      { status: 200, body: { id: 3, raw: 'amber birch' } },
      { result: { id: 3, raw: 'amber birch', scope: 'fully_authorised' } },
      'fully_authorised',
    ],
    [
      'that leaves another step',
      { status: 200, body: { id: 3, raw: 'amber birch', scope: '2fa_needed' } },
      { error: { code: 'scope_error' } },
      '2fa_needed',
    ],
    [
      'that meets a broken platform',
      { status: 500, body: {} },
      { error: { code: 'api_error' } },
      '2fa_needed',
    ],
  ])('%s', async (_, answer, expected, scope) => {
    await login('tara')
    await app.addRule({ path, ...answer })
    const showError = jest.spyOn(NotificationService, 'showError').mockClear()
    expect(await draw(use2FA).current.authWithRecoveryCode('amber birch')).toMatchObject(expected)
    // Each wrong one counts.
    expect((await app.takeRequests()).filter((each) => each.path === path)).toHaveLength(1)
    expect(app.store.getState().auth.scope).toBe(scope)
    expect(showError).not.toHaveBeenCalled()
    expect(JSON.stringify(log.entries)).not.toContain('amber')
  })
})
