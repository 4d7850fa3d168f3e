/*
 * Runs `useIO` on a fresh store per case, with made-up answers in place of requests, and checks
 * what the caller gets, which toasts appear and whether the busy flag falls again. The cases cover
 * steps that throw, refusals, a reload that never ends and a sign-out during the reload.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse } from '@/api'
import { forgotten } from '@/api'
import { log } from '@/device'
import { NotificationService, session } from '@/services'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { useIO } from './useIO'

/**
 * Makes a call for `runIO` that answers without a network. The method decides the path taken:
 * anything but 'get' counts as a change, which stays accepted even if its answer can't be stored.
 */
const answer =
  (method: string, status: number, data: unknown = 1) =>
  async (): Promise<ApiResponse<unknown>> => ({
    ok: status === 200,
    status,
    data,
    headers: {},
    config: { url: '/pending_orders/', method, headers: {} },
  })

/**
 * Returns `never`, so it fits wherever a row needs a call, `pick`, `store` or another step.
 */
const fail = (): never => {
  throw new Error('Odd')
}

// The last column is the outcome for the caller. A change answered with 200 is 'done' even when
// its storing or reload throws, while a load that can't be stored has 'failed'.
test.each([
  ['a call', fail, {}, 'unanswered'],
  ['the reading of a load', answer('get', 200), { pick: fail }, 'failed'],
  ['the storing of a load', answer('get', 200), { store: fail }, 'failed'],
  ['the storing of a change', answer('post', 200), { store: fail }, 'done'],
  ['the reload after a change', answer('post', 200), { thenReload: fail }, 'done'],
  ['the look after a server’s error', answer('post', 500), { lookAgain: fail }, 'failed'],
  ['the reading of a refusal', answer('post', 400), { getError: fail }, 'failed'],
  ['what a refusal sets off', answer('post', 400), { onFailure: fail }, 'failed'],
])('when %s throws, that is reported and nothing stays busy', async (_, call, options, expected) => {
  const { store } = await createStore()
  const { result } = renderHook(() => useIO(), { wrapper: withStore(store) })
  // Emptied in place, so that the count below covers this run alone.
  log.entries.length = 0
  const { error } = await act(() => result.current.runIO(call, options))
  // Asks for `isUnanswered` first, as an unanswered call has an `error` too and would otherwise
  // pass for 'failed'.
  expect(error?.meta?.isUnanswered ? 'unanswered' : error ? 'failed' : 'done').toBe(expected)
  expect(result.current.isIO).toBe(false)
  expect(log.entries.filter(({ name }) => name === 'exception')).toHaveLength(1)
})

const tooMany = answer('post', 429, { error: 'too_many_requests' })

test.each([
  ['a change that a proxy turns away', answer('post', 403, '<html>'), {}, ['Something went wrong']],
  ['a forbidden change', answer('post', 403, { message: 'Forbidden' }), {}, ['Something went wrong']],
  [
    'a change without a valid token',
    answer('put', 401, { error: 'invalid_token' }),
    {},
    ['Something went wrong'],
  ],
  ['a change tried too often', tooMany, {}, ['Too many attempts. Blocked for 1 hour']],
  ['a change that its screen explains', tooMany, { explainsRefusals: true }, []],
  ['a silent change', tooMany, { showError: false }, []],
  ['a load that a proxy turns away', answer('get', 403, '<html>'), {}, []],
  [
    'a load while the platform is down',
    answer('get', 200, { error: 'maintenance' }),
    { isAwaited: true, store: fail },
    ['Something went wrong'],
  ],
])('the toasts of %s', async (_, call, options, toasts) => {
  const { store } = await createStore()
  const { result } = renderHook(() => useIO(), { wrapper: withStore(store) })
  // `spyOn` hands back a spy that is already there, with its old calls, so these are cleared for
  // each row.
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await act(() => result.current.runIO(call, options))
  // `flat` joins the arguments of all calls into one list of texts; an empty list means that no
  // toast came.
  expect(showError.mock.calls.flat()).toEqual(toasts)
})

test.each<[string, (io: ReturnType<typeof useIO>, thenReload: () => Promise<void>) => Promise<unknown>]>([
  ['a change', (io, thenReload) => io.runIO(answer('post', 200), { thenReload })],
  [
    'a change that must not be made twice',
    (io, thenReload) => {
      const look = async () => ({ result: undefined })
      return io.runOnceIO(answer('post', 200), { kind: 'payment', asked: null, look, thenReload })
    },
  ],
])('%s is done, however long the reload after it takes', async (_, change) => {
  const { store } = await createStore()
  const { result } = renderHook(() => useIO(), { wrapper: withStore(store) })
  jest.useFakeTimers()
  const onEnd = jest.fn()
  // `void` keeps the callback synchronous. If it returned the promise, `act` would wait for a
  // change that can't end before the clock moves.
  act(() => void change(result.current, () => new Promise(() => {})).then(onEnd))
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  jest.useRealTimers()
  // One call with one argument: the 1 is the default `data` of `answer`. The reload is still
  // pending then, yet the busy flag has fallen.
  expect([onEnd.mock.calls, result.current.isIO]).toEqual([[[{ result: 1 }]], false])
})

test('a change whose client signs out during its reload is told to nobody', async () => {
  const { store } = await createStore()
  const { result } = renderHook(() => useIO(), { wrapper: withStore(store) })
  const thenReload = async () => session.end()
  // The session ends after `run` has made its last check, so it is the check in `runIO` that
  // replaces the result.
  expect(await act(() => result.current.runIO(answer('post', 200), { thenReload }))).toEqual({
    error: forgotten,
  })
})
