import { createStore } from './createStore'
import { forgetAllAnswers, forgetting } from './forgetting'
import type { RootState } from './types'
import { isLoaded } from './unloaded'

test('every answer can be deleted when the app has broken over it', async () => {
  const initial = (await createStore()).store.getState()
  const fields = Object.entries(initial).flatMap(([slice, content]) =>
    Object.entries(content)
      .filter(([, value]) => typeof value === 'object' && value !== null && !isLoaded(value))
      .map(([name]) => [slice as keyof RootState, name] as const),
  )
  expect(fields.length).toBeGreaterThan(0)

  const state: Record<string, object> = { ...initial }
  for (const [slice, name] of fields) state[slice] = { ...state[slice], [name]: 'malformed' }
  const next = forgetting((held = initial) => held)(state as unknown as RootState, forgetAllAnswers())
  expect(fields.filter(([slice, name]) => Object(next[slice])[name] === 'malformed')).toEqual([])
})
