/*
 * Checks that answers to a superseded text are dropped. Each query's promise stays open until the
 * test resolves it by hand, so answers can arrive in any order.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useSearchSheet } from './useSearchSheet'

const answers: Record<string, (rows: string[]) => void> = {}
const filter = (query: string) =>
  new Promise<string[]>((resolve) => {
    answers[query] = resolve
  })

test('the rows belong to the latest text, whichever answer comes last', async () => {
  const { result } = renderHook(() => useSearchSheet({ filter }))
  act(() => result.current.setSearchQuery('a'))
  act(() => result.current.setSearchQuery('ab'))
  await act(async () => answers.ab?.(['Abbey']))
  // Arrives later but belongs to the older text, so `Acton` must not appear.
  await act(async () => answers.a?.(['Abbey', 'Acton']))
  await act(async () => answers['']?.(['Zennor']))
  expect(result.current).toMatchObject({ searchResults: ['Abbey'], fetching: false })
})
