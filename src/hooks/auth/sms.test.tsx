import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse } from '@/api'
import { Auth2FAApi } from '@/api'
import { NotificationService, session } from '@/services'
import type { AppStore } from '@/store'
import { createStore, NavigationActions, signOut } from '@/store'
import { withStore } from '@/testing'
import { useConfirmPhoneIO } from '../contacts/useConfirmPhoneIO'
import { useSendSmsIO } from './useSendSmsIO'
import { SmsConfirmationState, useSmsConfirmation } from './useSmsConfirmation'
import { ResendStatus } from './useSmsResend'

const answer = (changes: Partial<ApiResponse<unknown>> = {}): ApiResponse<unknown> => ({
  ok: true,
  status: 200,
  data: {},
  headers: {},
  config: { url: '/sms/', headers: {} },
  ...changes,
})
const refusal = (code: string, changes: Partial<ApiResponse<unknown>> = {}) =>
  answer({ ok: false, status: 400, data: { error: code }, ...changes })
const lost = answer({ ok: false, status: undefined, problem: 'TIMEOUT_ERROR', data: undefined })

let store: AppStore
const showError = jest.spyOn(NotificationService, 'showError')
const showSuccess = jest.spyOn(NotificationService, 'showSuccess')

beforeEach(async () => {
  store = (await createStore()).store
  store.dispatch(signOut())
  jest.useFakeTimers()
  showError.mockClear()
  showSuccess.mockClear()
})
afterEach(() => jest.useRealTimers())

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

// Columns: the answer, the code that the screen gets, its error text, the toast. On null or "unsent" the screen moves
// on.
test.each([
  ['a code that was sent', answer(), null, '', undefined],
  ['no answer: the code may be on its way', lost, 'unsent', '', 'Something went wrong'],
  [
    'too many',
    refusal('too_many_requests'),
    'too_many_requests',
    'Too many attempts. Blocked for 1 hour',
    undefined,
  ],
  ['too soon', refusal('resend_timeout'), 'resend_timeout', 'Try later', undefined],
  ['a login that has run out', refusal('expired'), 'unsent', '', 'Something went wrong'],
  ['a scope that forbids it', refusal('2fa_needed', { status: 403 }), 'unsent', '', 'Something went wrong'],
  ['a broken platform', refusal('odd', { status: 500 }), 'unsent', '', 'Something went wrong'],
])('asking for a code: %s', async (_, response, code, error, toast) => {
  const { result } = renderHook(() => useSendSmsIO(async () => response), { wrapper: withStore(store) })
  await act(async () => expect(await result.current.sendSms()).toBe(code))
  expect([result.current.error, result.current.isFetching]).toEqual([error, false])
  expect(showError.mock.calls[0]?.[0]).toBe(toast)
})

test.each([
  ['sent', answer(), null, '', undefined],
  [
    'taken',
    refusal('already_used'),
    'already_used',
    'This phone is already used for other account',
    undefined,
  ],
  [
    'unproven',
    refusal('need_password_confirmation'),
    'need_password_confirmation',
    '',
    'Confirm your identity',
  ],
  ['a broken platform', refusal('odd'), 'invalid', '', 'Something went wrong'],
  ['no answer: the code may be on its way', lost, 'unsent', '', 'Something went wrong'],
])('asking for a code to a new phone: %s', async (_, response, code, error, toast) => {
  const send = jest.fn(async () => response)
  const { result } = renderHook(() => useConfirmPhoneIO(send), { wrapper: withStore(store) })
  await act(async () => expect(await result.current.confirmPhone('+447700900777')).toBe(code))
  expect(send).toHaveBeenCalledWith({ phone: '+447700900777' })
  expect(result.current.error).toBe(error)
  expect(showError.mock.calls[0]?.[0]).toBe(toast)
})

const openCodeScreen = (response = answer()) => {
  const send = jest.fn(async () => response)
  const callbacks = { onSuccess: jest.fn(), onPasswordConfirm: jest.fn(), onBeforeSuccess: jest.fn() }
  const { result } = renderHook(() => useSmsConfirmation({ apiAction: send, ...callbacks }), {
    wrapper: withStore(store),
  })
  const sendAgain = async () => {
    act(() => void result.current.sendCode())
    await pass(1500)
  }
  return { screen: result, send, sendAgain, ...callbacks }
}

test('the countdown runs by the clock, also while the client reads the SMS elsewhere', async () => {
  const { screen } = openCodeScreen()
  expect(screen.current.countdown).toBe(30)
  await pass(3000)
  expect(screen.current.countdown).toBe(27)
  jest.setSystemTime(Date.now() + 20_000)
  await pass(1000)
  expect(screen.current.countdown).toBe(6)
  await pass(10_000)
  expect(screen.current.countdown).toBe(0)
})

test('a clock that is turned back keeps nobody from another code', async () => {
  const { screen } = openCodeScreen()
  jest.setSystemTime(Date.now() - 3_600_000)
  await pass(1000)
  expect(screen.current.countdown).toBe(0)
})

test.each([
  ['sent', answer(), 30, ResendStatus.INITIAL, ['Code has been sent']],
  [
    'too soon',
    refusal('resend_timeout', { status: 429, headers: { 'retry-after': '25' } }),
    25,
    ResendStatus.INITIAL,
    [],
  ],
  ['too soon, without a time', refusal('resend_timeout', { status: 429 }), 0, ResendStatus.INITIAL, []],
  ['too many', refusal('too_many_requests', { status: 429 }), 0, ResendStatus.BLOCKED, []],
])('another code: %s', async (_, response, countdown, status, toasts) => {
  const { screen, send, sendAgain } = openCodeScreen(response)
  await pass(30_000)
  await sendAgain()
  expect([screen.current.countdown, screen.current.resendStatus]).toEqual([countdown, status])
  expect(showSuccess.mock.calls.flat()).toEqual(toasts)

  await sendAgain()
  expect(send).toHaveBeenCalledTimes(status === ResendStatus.BLOCKED ? 1 : 2)
})

test.each([
  ['is sent', answer(), true],
  ['fails too', lost, false],
])('a code is not called sent after a failed sending; another one %s', async (_, response, isSent) => {
  store.dispatch(NavigationActions.setFlowParameters({ parameters: { isCodeUnsent: true } }))
  const { screen, sendAgain } = openCodeScreen(response)
  expect(screen.current.isSent).toBe(false)
  await sendAgain()
  expect(screen.current.isSent).toBe(isSent)
})

test('the platform wants the password before another code', async () => {
  const { sendAgain, onPasswordConfirm } = openCodeScreen(refusal('need_password_confirmation'))
  await sendAgain()
  expect(onPasswordConfirm).toHaveBeenCalledTimes(1)
})

test.each([
  ['wrong', 400, 'invalid_key', 'Incorrect code'],
  ['wrong too often', 429, 'too_many_invalid_keys', 'Too many attempts. Resend code'],
])('a code that is %s', async (_, status, code, text) => {
  jest.spyOn(Auth2FAApi, 'confirmSmsCode').mockResolvedValue(refusal(code, { status }) as never)
  const { screen } = openCodeScreen()
  act(() => void screen.current.confirmCode('111111'))
  await pass(1499)
  expect(screen.current.state).toBe(SmsConfirmationState.CHECKING)
  await pass(1)
  expect([screen.current.state, screen.current.codeError]).toEqual([SmsConfirmationState.INITIAL, text])
  expect(showError).not.toHaveBeenCalled()
})

test.each([
  ['ends the login', { scope: 'fully_authorised' }, 'fully_authorised'],
  ['only proves a phone', {}, ''],
])('an accepted code that %s', async (_, data, scope) => {
  jest.spyOn(Auth2FAApi, 'confirmSmsCode').mockResolvedValue(answer({ data }) as never)
  const { screen, onBeforeSuccess, onSuccess } = openCodeScreen()
  act(() => void screen.current.confirmCode('123456'))
  await pass(1500)
  expect(store.getState().auth.scope).toBe(scope)
  expect(onBeforeSuccess).toHaveBeenCalledTimes(1)
  expect(screen.current.state).toBe(SmsConfirmationState.SUCCESS)
  expect(onSuccess).not.toHaveBeenCalled()
  await pass(2000)
  expect(onSuccess).toHaveBeenCalledTimes(1)
})

test('a code that is accepted after "Cancel" signs nobody in', async () => {
  jest
    .spyOn(Auth2FAApi, 'confirmSmsCode')
    .mockResolvedValue(answer({ data: { scope: 'fully_authorised' } }) as never)
  const { screen } = openCodeScreen()
  act(() => void screen.current.confirmCode('123456'))
  await pass(1000)
  session.end()
  await pass(1000)
  expect(store.getState().auth.scope).toBe('')
})

test('a reload that hangs holds an accepted code back for three seconds', async () => {
  jest.spyOn(Auth2FAApi, 'confirmSmsCode').mockResolvedValue(answer() as never)
  const { screen, onBeforeSuccess } = openCodeScreen()
  onBeforeSuccess.mockReturnValue(new Promise(() => {}))
  act(() => void screen.current.confirmCode('123456'))
  await pass(1500 + 2999)
  expect(screen.current.state).toBe(SmsConfirmationState.CHECKING)
  await pass(1)
  expect(screen.current.state).toBe(SmsConfirmationState.SUCCESS)
})
