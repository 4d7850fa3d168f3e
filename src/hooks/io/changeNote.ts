import type { IOResult } from '@/api'
import { attempt, forgotten, unusable } from '@/api'
import { isRecent, StoreService, session, wait } from '@/services'
import type { AppStore, ChangeName, UnsettledChange } from '@/store'
import { getUnsettledChange, UnsettledChangeActions } from '@/store'

/** A kind of change that must not be made twice. */
export interface Change<Asked, Result, Before = undefined> extends ChangeName {
  /**
   * Asks the platform whether the noted change was made. The result is that of the change, or undefined if it wasn't
   * made; an error means that nobody can tell. This may run after a restart, so it must go by the note, not by the
   * screen. It goes by a list: a record that is gone is missing there, whereas a load of that record alone would fail
   * for ever, and the note would never end.
   */
  look: (note: UnsettledChange<Asked, Before>) => Promise<IOResult<Result | undefined>>
  /** Runs once, when an answer or a look has told that the change was made, wherever the client is by then. */
  onMade?: (asked: Asked, result: Result) => void
}

/** Milliseconds after which a change that the platform doesn't hold is no longer expected to get through. */
const patience = 5 * 60_000

/** Milliseconds after which the platform's lists surely show a change that was made. */
const lag = 10_000

const untold = (code: string) => ({ error: { code, meta: { isUnanswered: true, isUnsettled: true } } })

const isOverdue = ({ sentAt }: UnsettledChange) => Date.now() - sentAt > patience

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** The note of one change, for the client who is signed in now. */
export const getChangeNote = <Asked, Result, Before>(
  { dispatch, getState }: AppStore,
  { kind, subject, look, onMade }: Change<Asked, Result, Before>,
) => {
  const isSignedOut = session.watch()

  /** The unsettled tries, the newest first. */
  const read = (): UnsettledChange<Asked, Before>[] => {
    const note = getUnsettledChange(getState(), { kind, subject }) as UnsettledChange<Asked, Before> | null
    if (!note) return []
    const { earlier = [], ...newest } = note
    return [newest, ...earlier]
  }

  const write = ([newest, ...earlier]: UnsettledChange<Asked, Before>[]) => {
    if (!newest) dispatch(UnsettledChangeActions.endChange({ kind, subject }))
    else dispatch(UnsettledChangeActions.noteChange(earlier.length > 0 ? { ...newest, earlier } : newest))
    return StoreService.bridge?.flush()
  }

  const without = (asked: Asked) => read().filter((each) => !isSame(each.asked, asked))

  /** Notes a try, and waits until the note is on the disk: the app may be closed before the answer comes. */
  const open = async (sent: UnsettledChange<Asked, Before>) => {
    await write([sent, ...without(sent.asked)])
  }

  const end = () => {
    write([])
  }

  /** After a refusal: notes the earlier tries again, about which the refusal says nothing. */
  const restore = (tries: UnsettledChange<Asked, Before>[]) => {
    write(tries.filter((each) => !isOverdue(each)))
  }

  /** Ends the note of a try that was made, and of those before it: a look for one of them might find this one. */
  const endAsMade = (asked: Asked, result: Result) => {
    const tries = read()
    const place = tries.findIndex((each) => isSame(each.asked, asked))
    write(tries.slice(0, Math.max(place, 0)))
    attempt(() => onMade?.(asked, result))
  }

  /** Asks the platform about a try. One that isn't there stays noted for some minutes, since it may just be slow. */
  const check = async (sent: UnsettledChange<Asked, Before>): Promise<IOResult<Result | undefined>> => {
    const isLastLook = isOverdue(sent)
    const { result, error } = (await attempt(() => look(sent))) ?? { error: unusable }
    if (isSignedOut()) return { error: forgotten }
    if (error) return untold(error.code)
    if (result !== undefined) endAsMade(sent.asked, result)
    else if (isLastLook) write(without(sent.asked))
    return { result }
  }

  /** As `check`, before another try is sent: one that was just lost gets the time to show in the platform's lists. */
  const checkForRetry: typeof check = async (sent) => {
    const pressedAt = Date.now()
    const looked = await check(sent)
    const rest = (sent.lostAt ?? 0) + lag - Date.now()
    if (looked.error || looked.result !== undefined || rest <= 0) return looked
    // It would be longer after the clock was turned back.
    await wait(Math.min(rest, lag))
    if (isSignedOut()) return { error: forgotten }
    // A phone stops its timers while the app is away: nothing is sent for a press of hours ago.
    return isRecent(pressedAt) ? check(sent) : untold(unusable.code)
  }

  return { isSignedOut, read, open, end, restore, endAsMade, check, checkForRetry }
}
