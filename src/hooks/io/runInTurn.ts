import type { IOResult } from '@/api'
import { forgotten } from '@/api'
import { session } from '@/services'
import type { ChangeName } from '@/store'
import { takeChangeTurn } from './changeTurns'

/** For a setting of which the last choice must hold: side by side, an earlier request could arrive later. */
export const runInTurn = <Result>(name: ChangeName, run: () => Promise<IOResult<Result>>) => {
  const isSignedOut = session.watch()
  return takeChangeTurn<IOResult<Result>>(name, async () => (isSignedOut() ? { error: forgotten } : run()))
}
