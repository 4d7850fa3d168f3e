import { useRef, useState } from 'react'
import type { Attempt } from '../polling/createPolling'
import { useRetryAction } from '../polling/useRetryAction'

export type CheckState = 'unknown' | 'checking' | 'success' | 'fail'

type Verdict = Exclude<CheckState, 'checking'>

/** The wait for one of the platform's checks. `poll` tells whether it has passed; one that never ends has failed. */
export const useCheck = (poll: () => Promise<Attempt<boolean>>) => {
  const [state, setState] = useState<CheckState>('unknown')
  const waiting = useRef<(verdict: Verdict) => void>(undefined)

  const end = (verdict: Verdict) => {
    setState(verdict)
    waiting.current?.(verdict)
    waiting.current = undefined
  }
  const { start } = useRetryAction({
    action: poll,
    onComplete: (isPassed) => end(isPassed ? 'success' : 'fail'),
    onFailure: () => end('fail'),
  })

  /**
   * Answers how the check has ended; never, when the screen has gone by then. "unknown" means that it didn't begin,
   * because `begin` answered false or because it runs already.
   */
  const process = async (begin?: () => Promise<boolean>): Promise<Verdict> => {
    if (waiting.current) return 'unknown'
    const verdict = new Promise<Verdict>((resolve) => {
      waiting.current = resolve
    })
    setState('checking')
    if (!begin || (await begin())) start()
    else end('unknown')
    return verdict
  }

  return { state, process, reset: () => setState('unknown') }
}
