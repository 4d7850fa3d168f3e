import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse } from '@/api'
import { log } from '@/device'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { useIO } from './useIO'

const answer = (method: string, status: number) => async (): Promise<ApiResponse<number>> => ({
  ok: status === 200,
  status,
  data: 1,
  headers: {},
  config: { url: '/pending_orders/', method, headers: {} },
})

const fail = (): never => {
  throw new Error('Odd')
}

test.each([
  ['a call', fail, {}, 'unanswered'],
  ['the reading of a load', answer('get', 200), { pick: fail }, 'failed'],
  ['the storing of a load', answer('get', 200), { store: fail }, 'failed'],
  ['the storing of a change', answer('post', 200), { store: fail }, 'done'],
  ['the reload after a change', answer('post', 200), { thenReload: fail }, 'done'],
  ['the look after a refusal', answer('post', 400), { lookAgain: fail }, 'failed'],
  ['the reading of a refusal', answer('post', 400), { getError: fail }, 'failed'],
  ['what a refusal sets off', answer('post', 400), { onFailure: fail }, 'failed'],
])('when %s throws, that is reported and nothing stays busy', async (_, call, options, expected) => {
  const { store } = await createStore()
  const { result } = renderHook(() => useIO(), { wrapper: withStore(store) })
  log.entries.length = 0
  const { error } = await act(() => result.current.runIO(call, options))
  expect(error?.meta?.isUnanswered ? 'unanswered' : error ? 'failed' : 'done').toBe(expected)
  expect(result.current.isIO).toBe(false)
  expect(log.entries.filter(({ name }) => name === 'exception')).toHaveLength(1)
})
