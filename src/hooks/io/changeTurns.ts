import { underWay } from '@/api'
import { session } from '@/services'
import type { ChangeName } from '@/store'
import { getChangeKey } from '@/store'

const lastTurns = new Map<string, Promise<unknown>>()

/**
 * Runs the tasks of one kind and subject one after another, whichever screens ask for them. A task that had to wait
 * is given the result of the one before it. Tasks must not throw.
 */
export const takeChangeTurn = <End>(name: ChangeName, task: (waitedFor?: End) => Promise<End>) => {
  const key = `${session.current()}/${getChangeKey(name)}`
  const turn: Promise<End> = Promise.resolve(lastTurns.get(key) as Promise<End> | undefined)
    .then(task)
    .finally(() => {
      if (lastTurns.get(key) === turn) lastTurns.delete(key)
    })
  lastTurns.set(key, turn)
  return underWay.add(turn)
}
