import type { IOResult } from '@/api'
import { forgotten } from '@/api'
import { session } from '@/services'
import type { ChangeName } from '@/store'
import { takeChangeTurn } from './changeTurns'

/** Sends changes of the same setting one after another. Side by side, an earlier choice could arrive last and win. */
export const runInTurn = <Result>(name: ChangeName, run: () => Promise<IOResult<Result>>) => {
  const isSignedOut = session.watch()
  return takeChangeTurn<IOResult<Result>>(name, async () => (isSignedOut() ? { error: forgotten } : run()))
}
