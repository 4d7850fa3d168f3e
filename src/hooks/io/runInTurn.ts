import type { IOResult } from '@/api'
import { forgotten } from '@/api'
import { session } from '@/services'
import { takeChangeTurn } from './changeTurns'

/** For a setting of which the last choice must hold: side by side, an earlier request could arrive later. */
export const runInTurn = <Result>(kind: string, run: () => Promise<IOResult<Result>>) => {
  const isForgotten = session.watch()
  return takeChangeTurn<IOResult<Result>>({ kind }, async () =>
    isForgotten() ? { error: forgotten } : run(),
  )
}
