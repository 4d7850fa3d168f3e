/*
 * Checks what the confirmation hook makes of a reply that fails, gets lost or arrives unseen. Each
 * case signs a client in through ask, sets the network's answer with a rule, presses a button and
 * then looks at the error message, the sheet's dismissal and the expired flag.
 */
import { act, renderHook } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { NotificationService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { fetch2FARequestsIO } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { use2FAConfirmation } from './use2FAConfirmation'

const app = setUpApp()

const showError = jest.spyOn(NotificationService, 'showError')
const request = {
  token: 'first',
  action: 'LOGIN',
  device_type: 'browser',
  ip: '192.0.2.17',
  location: 'Leeds',
}

const ask = async () => {
  await app.reset()
  await app.setClient('tara@example.com', { login_scope: 'fully_authorised', login_request: request })
  await TokenService.login('tara@example.com', 'Password123')
  // The request has to be in the store before a button is pressed, since the hook returns at once
  // when there is no token.
  await app.store.dispatch(fetch2FARequestsIO())
  const sheet = { present: jest.fn(), dismiss: jest.fn() }
  const { result } = renderHook(() => use2FAConfirmation({ current: sheet as BottomSheetHandle }), {
    wrapper: withStore(app.store),
  })
  // The spy is shared by the whole file: a message left from an earlier case would count as 'still
  // asks'.
  showError.mockClear()
  return { result, sheet }
}

test.each([
  ['is lost on its way', { status: 0 }, 'still asks'],
  ['meets a server’s error', { status: 500, body: {} }, 'still asks'],
  ['meets a proxy', { status: 403, text: '<html>Forbidden</html>' }, 'still asks'],
  ['is taken without an answer', { status: 0, carryOut: true }, 'closes'],
  ['comes too late', { status: 400, body: { error: 'expired' } }, 'says expired'],
])('a refusal of a login that %s', async (_, answer, end) => {
  const { result, sheet } = await ask()
  await app.addRule({ path: '/oauth/2fa/auth/', ...answer })
  await act(result.current.handleDeny)
  // Just one of the three may be true. For 'closes' the expected list is [false, true, false].
  expect([
    showError.mock.calls.length > 0,
    sheet.dismiss.mock.calls.length > 0,
    result.current.isRequestError,
  ]).toEqual(['still asks', 'closes', 'says expired'].map((each) => each === end))
})

test.each([
  ['handleAllow', false],
  ['handleDeny', true],
] as const)(
  'after a permission that has got through unseen, %s is called expired: %s',
  async (press, isExpired) => {
    const { result, sheet } = await ask()
    await app.addRule({ path: '/oauth/2fa/auth/', status: 502, carryOut: true })
    await app.addRule({ path: '/oauth/2fa/requests/', status: 0 })
    await act(result.current.handleAllow)
    // The hook still remembers 'allow first'. A second allow matches that, so it can be looked up
    // as answered; 'deny first' doesn't match, and its refusal stands.
    await act(result.current[press])
    expect([result.current.isRequestError, sheet.dismiss.mock.calls.length]).toEqual([
      isExpired,
      isExpired ? 0 : 1,
    ])
  },
)
