import { act, renderHook } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { NotificationService, navigationRef, SecurityService } from '@/services'
import { getCurrentFlow, getScope } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useClient } from '../client/useClient'
import { useSetupLinkIO } from '../twoFactor/useSetupLinkIO'
import { use2FA } from './use2FA'

const password = 'Password123'
const tokens = '/oauth/token/'

const app = setUpApp()

// A sign-up waits for the stacks of a signed-in client, which nobody draws here.
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routeNames: ['Main'], routes: [{}] } as never)
const showError = jest.spyOn(NotificationService, 'showError')
beforeEach(async () => {
  await app.reset()
  showError.mockClear()
})

const draw = <Result,>(useHook: () => Result) =>
  renderHook(useHook, { wrapper: withStore(app.store) }).result.current
const scope = () => getScope(app.store.getState())
const takeSent = async () =>
  (await app.takeRequests()).filter(({ method }) => method === 'POST').map(({ path }) => path)

const signUp = async (email: string) => {
  const { result, unmount } = renderHook(useClient, { wrapper: withStore(app.store) })
  await act(() =>
    result.current.createClient({
      type: 'INDIVIDUAL',
      email,
      password,
      agreed_with_privacy_policy: '1',
      agreed_with_promo_notifications: false,
    }),
  )
  unmount()
}

/** Each `send` gives the text that the client reads beside the toasts. */
const ways = [
  { way: 'a sign-up', path: '/client/', send: async () => void (await signUp('zoe@example.com')) },
  {
    way: 'a recovery phrase',
    client: 'tara',
    path: '/oauth/2fa/recovery_codes/auth/login/',
    send: async () =>
      (await draw(use2FA).authWithRecoveryCode('quiet river stone maple under cloud')).error?.message,
  },
  {
    way: 'the link of a required set-up',
    client: 'erin',
    path: '/oauth/2fa/setup/',
    send: async () => {
      const { setup2FAIO } = draw(useSetupLinkIO)
      await act(() => setup2FAIO('setup-7'))
    },
  },
]

describe.each(ways)('$way without an answer', ({ client, path, send }) => {
  beforeEach(async () => {
    if (client) await TokenService.login(`${client}@example.com`, password)
    await app.takeRequests()
  })

  const press = async () => {
    showError.mockClear()
    const text = await send()
    const said = [text, ...showError.mock.calls.flat()].filter(Boolean)
    return { said, sent: await takeSent(), isIn: scope() === 'fully_authorised' }
  }

  test.each([0, 502])('that was accepted (status %d) lets the client in without a word', async (status) => {
    await app.addRule({ method: 'POST', path, status, carryOut: true })
    expect(await press()).toEqual({ said: [], sent: [path, tokens], isIn: true })
  })

  test('that never arrived can be sent again', async () => {
    await app.addRule({ method: 'POST', path, status: 0 })
    expect(await press()).toEqual({ said: ['Something went wrong'], sent: [path, tokens], isIn: false })
    expect(await press()).toMatchObject({ said: [], sent: [tokens, path] })
  })

  test('whose second try is refused because the first was only slow lets the client in', async () => {
    await app.addRule({ method: 'POST', path, status: 0 })
    await press()
    await app.addRule({ method: 'POST', path, status: 400, body: { error: 'expired' }, carryOut: true })
    expect(await press()).toEqual({ said: [], sent: [tokens, path, tokens], isIn: true })
  })

  test.each([
    ['a proxy', { status: 403, text: '<html>Forbidden</html>' }, 'Something went wrong'],
    [
      'a limit',
      { status: 429, body: { error: 'too_many_requests' } },
      'Too many attempts. Blocked for 1 hour',
    ],
  ])('that %s has turned away says so', async (_, answer, text) => {
    await app.addRule({ method: 'POST', path, ...answer })
    expect(await press()).toEqual({ said: [text], sent: [path], isIn: false })
  })

  test('is not sent again while nobody can tell', async () => {
    await app.addRule({ method: 'POST', path, status: 0, carryOut: true })
    // Whoever has tokens already looks by renewing them, which is tried twice.
    const look = client ? [tokens, tokens] : [tokens]
    await app.addRule({ path: tokens, status: 0, times: 2 * look.length })
    expect(await press()).toEqual({ said: ['Something went wrong'], sent: [path, ...look], isIn: false })
    expect(await press()).toEqual({ said: ['Something went wrong'], sent: look, isIn: false })
    expect(await press()).toEqual({ said: [], sent: [tokens], isIn: true })
  })
})

test('an account that is found after all begins as every new one', async () => {
  await app.addRule({ method: 'POST', path: '/client/', status: 0, carryOut: true })
  await signUp('zoe@example.com')
  expect(getCurrentFlow(app.store.getState())).toBe('client-new')
})

test('an account is not asked for again because a proxy has refused the look for it', async () => {
  await app.addRule({ method: 'POST', path: '/client/', status: 0, carryOut: true })
  await app.addRule({ path: tokens, status: 403, text: '<html>Forbidden</html>', times: 2 })
  await signUp('zoe@example.com')
  await signUp('zoe@example.com')
  expect(await takeSent()).toEqual(['/client/', tokens, tokens])
  await signUp('zoe@example.com')
  expect(scope()).toBe('fully_authorised')
})

test.each([
  ['with a second factor', 'tara'],
  ['of a registered client', 'ben'],
])('an old account %s is not taken for the new one', async (_, name) => {
  await app.addRule({ method: 'POST', path: '/client/', status: 0 })
  await signUp(`${name}@example.com`)
  expect([scope(), SecurityService.hasAccessToken(), getCurrentFlow(app.store.getState())]).toEqual([
    '',
    false,
    '',
  ])
})
