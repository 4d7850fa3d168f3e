import { useState } from 'react'
import type { Load } from '../io/useIO'
import type { Loaded } from './useKeyedLoad'

/** Tells whether the last load of that key has ended. What is still missing then couldn't be loaded. */
export const useLoadEnd = (fetch: (how?: Load) => Promise<Loaded>, key = '') => {
  const [ended, setEnded] = useState<Record<string, boolean>>({})
  const note = (hasEnded: boolean) => setEnded((held) => ({ ...held, [key]: hasEnded }))
  const load = async (how?: Load) => {
    note(false)
    const loaded = await fetch(how)
    note(true)
    return loaded
  }
  return { load, hasEnded: ended[key] ?? false }
}
