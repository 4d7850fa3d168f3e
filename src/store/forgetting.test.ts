import { createStore } from './createStore'
import { forgetAllAnswers, forgetting } from './forgetting'
import type { RootState } from './types'

test('every answer can be deleted when the app has broken over it', async () => {
  const initial = (await createStore()).store.getState()
  const fields = Object.keys(initial.loaded).map(
    (place) => place.split('/') as [slice: keyof RootState, name: string],
  )
  expect(fields.length).toBeGreaterThan(0)

  const state: Record<string, object> = { ...initial }
  for (const [slice, name] of fields) state[slice] = { ...state[slice], [name]: 'malformed' }
  const next = forgetting((held = initial) => held)(state as unknown as RootState, forgetAllAnswers())
  expect(fields.filter(([slice, name]) => Object(next[slice])[name] === 'malformed')).toEqual([])
})
