import type { IOResult } from '@/api'
import { attempt, forgotten, unusable } from '@/api'
import { StoreService, session } from '@/services'
import type { AppStore, ChangeName, OpenChange } from '@/store'
import { getOpenChange, OpenChangeActions } from '@/store'

/** A kind of change that must not be made twice. */
export interface Change<Asked, Result, Before = undefined> extends ChangeName {
  /**
   * Loads what the platform holds. The result is that of the noted change if it was made, else undefined; an error
   * means that nobody can tell. It may run after a restart: it goes by the note, not by the screen.
   */
  look: (note: OpenChange<Asked, Before>) => Promise<IOResult<Result | undefined>>
  /** Runs once, whether an answer or a look tells that it was made, and wherever the client is by then. */
  onMade?: (asked: Asked, result: Result) => void
}

/** Milliseconds after which a change that the platform doesn't hold is no longer expected to get through. */
const patience = 5 * 60_000

/** The note of one change, for the client who is signed in now. */
export const getChangeNote = <Asked, Result, Before>(
  { dispatch, getState }: AppStore,
  { kind, subject, look, onMade }: Change<Asked, Result, Before>,
) => {
  const isSignedOut = session.watch()
  const read = () => getOpenChange(getState(), { kind, subject }) as OpenChange<Asked, Before> | null

  /** Settles when the note is on the disk: the app may be closed while the change waits for its answer. */
  const open = async (fields: Omit<OpenChange<Asked, Before>, keyof ChangeName>) => {
    dispatch(OpenChangeActions.openChange({ kind, subject, ...fields }))
    await StoreService.links?.flush()
  }

  const end = () => {
    dispatch(OpenChangeActions.endChange({ kind, subject }))
    StoreService.links?.flush()
  }

  const endAsMade = (asked: Asked, result: Result) => {
    end()
    attempt(() => onMade?.(asked, result))
  }

  /** Asks the platform. Shortly after it left, a change that isn't there keeps its note: it may be slow. */
  const check = async (note: OpenChange<Asked, Before>): Promise<IOResult<Result | undefined>> => {
    const isOverdue = Date.now() - note.sentAt > patience
    const { result, error } = (await attempt(() => look(note))) ?? { error: unusable }
    if (isSignedOut()) return { error: forgotten }
    if (error) return { error: { code: error.code, meta: { isUnanswered: true, isOpen: true } } }
    if (result !== undefined) endAsMade(note.asked, result)
    else if (isOverdue) end()
    return { result }
  }

  return { isSignedOut, read, open, end, endAsMade, check }
}
