import { useState } from 'react'

/** Tells whether the last load of that key has ended. What is still missing then couldn't be loaded. */
export const useLoadEnd = (fetch: () => Promise<unknown>, key = '') => {
  const [ended, setEnded] = useState<Record<string, boolean>>({})
  const note = (hasEnded: boolean) => setEnded((held) => ({ ...held, [key]: hasEnded }))
  const load = async () => {
    note(false)
    await fetch()
    note(true)
  }
  return { load, hasEnded: ended[key] ?? false }
}
