import { renderHook } from '@testing-library/react-native'
import type { AppStateStatus } from 'react-native'
import { AppState } from 'react-native'
import { session } from '@/services'
import type { Attempt } from './createPolling'
import { useRetryAction } from './useRetryAction'

const setUp = (timeout?: number) => {
  const answers: ((found: Attempt<string>) => void)[] = []
  const action = jest.fn(() => new Promise<Attempt<string>>((resolve) => answers.push(resolve)))
  const onComplete = jest.fn()
  const onFailure = jest.fn()
  const { result, unmount } = renderHook(() => useRetryAction({ action, onComplete, onFailure, timeout }))
  return { ...result.current, unmount, answers, action, onComplete, onFailure }
}

const pass = jest.advanceTimersByTimeAsync

beforeEach(() => {
  jest.useFakeTimers()
  AppState.currentState = 'active'
})
afterEach(() => jest.useRealTimers())

test('attempts follow each other two seconds apart, also after one that throws, until one is done', async () => {
  const { start, answers, action, onComplete, onFailure } = setUp()
  start()
  await pass(5000)
  answers[0]?.({ done: false })
  await pass(1999)
  expect(action).toHaveBeenCalledTimes(1)
  action.mockRejectedValueOnce(new Error('odd answer'))
  await pass(2001)
  answers[1]?.({ done: true, value: 'EXECUTED' })
  await pass(100_000)
  expect(action).toHaveBeenCalledTimes(3)
  expect(onComplete.mock.calls).toEqual([['EXECUTED']])
  expect(onFailure).not.toHaveBeenCalled()
})

test.each([
  [undefined, 60_000],
  [1_800_000, 1_800_000],
])('with the limit %s it gives up after %d ms', async (timeout, limit) => {
  const { start, action, onComplete, onFailure } = setUp(timeout)
  action.mockResolvedValue({ done: false })
  start()
  await pass(limit - 1)
  expect(onFailure).not.toHaveBeenCalled()
  await pass(1)
  const looks = action.mock.calls.length
  await pass(limit)
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(onComplete).not.toHaveBeenCalled()
  expect(action).toHaveBeenCalledTimes(looks)
})

test.each<[Attempt<string>, number, number]>([
  [{ done: true, value: 'late' }, 1, 0],
  [{ done: false }, 0, 1],
])('a look under way when the time is up decides: %j', async (found, completed, failed) => {
  const { start, answers, action, onComplete, onFailure } = setUp()
  start()
  await pass(80_000)
  expect(onFailure).not.toHaveBeenCalled()
  answers[0]?.(found)
  await pass(100_000)
  expect(onComplete).toHaveBeenCalledTimes(completed)
  expect(onFailure).toHaveBeenCalledTimes(failed)
  expect(action).toHaveBeenCalledTimes(1)
})

test.each<[string, (polling: ReturnType<typeof setUp>) => void]>([
  ['a stop', ({ stop }) => stop()],
  ['a sign-out', session.end],
  [
    'the end of the screen, whoever starts it again',
    ({ unmount, start }) => {
      unmount()
      start()
    },
  ],
])('nothing is called back after %s', async (_, end) => {
  const polling = setUp()
  polling.start()
  end(polling)
  polling.answers[0]?.({ done: true, value: 'late' })
  await pass(100_000)
  expect(polling.action).toHaveBeenCalledTimes(1)
  expect(polling.onComplete).not.toHaveBeenCalled()
  expect(polling.onFailure).not.toHaveBeenCalled()
})

test('a new start drops the attempt under way and has the whole time again', async () => {
  const { start, answers, onComplete, onFailure } = setUp()
  start()
  await pass(50_000)
  start()
  answers[0]?.({ done: true, value: 'old' })
  await pass(50_000)
  answers[1]?.({ done: true, value: 'new' })
  await pass(0)
  expect(onComplete.mock.calls).toEqual([['new']])
  expect(onFailure).not.toHaveBeenCalled()
})

const setState = (state: AppStateStatus) => {
  AppState.currentState = state
  for (const [, listen] of jest.mocked(AppState.addEventListener).mock.calls) listen(state)
}

test('back in front it looks at once, but never beside an attempt under way', async () => {
  const { start, answers, action } = setUp()
  start()
  setState('active')
  expect(action).toHaveBeenCalledTimes(1)
  answers[0]?.({ done: false })
  await pass(500)
  setState('active')
  expect(action).toHaveBeenCalledTimes(2)
  await pass(5000)
  expect(action).toHaveBeenCalledTimes(2)
})

test('time away does not count, nor does it look then', async () => {
  const { start, action, onComplete, onFailure } = setUp()
  action.mockResolvedValue({ done: false })
  start()
  await pass(59_000)
  setState('background')
  const looks = action.mock.calls.length
  await pass(600_000)
  expect(action).toHaveBeenCalledTimes(looks)
  action.mockResolvedValue({ done: true, value: 'EXECUTED' })
  setState('active')
  await pass(0)
  expect(onComplete.mock.calls).toEqual([['EXECUTED']])
  expect(onFailure).not.toHaveBeenCalled()
})

test('a last look that the client has left is taken again', async () => {
  const { start, answers, onComplete, onFailure } = setUp()
  start()
  await pass(61_000)
  setState('background')
  setState('active')
  answers[0]?.({ done: false })
  await pass(0)
  expect(onFailure).not.toHaveBeenCalled()
  answers[1]?.({ done: true, value: 'EXECUTED' })
  await pass(0)
  expect(onComplete.mock.calls).toEqual([['EXECUTED']])
})
