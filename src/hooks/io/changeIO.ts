import type { ApiError, ApiResponse, IOResult } from '@/api'
import { attempt, defaultErrorMessage, forgotten, isRefusal } from '@/api'
import { NotificationService, waitForReload } from '@/services'
import type { AppStore } from '@/store'
import type { Change } from './changeNote'
import { getChangeNote, isSame } from './changeNote'
import { takeChangeTurn } from './changeTurns'
import type { IO } from './useIO'

interface OnceIO<Body, Result, Asked, Before>
  extends Change<Asked, Result, Before>,
    Omit<IO<Body, Result>, 'lookAgain' | 'isRepeat'> {
  /** What tells this change from another of its kind, as plain data. It goes to the disk: never a secret. */
  asked: Asked
  /** What `look` also has to know of the time before the change, such as the ids in the store. */
  before?: Before
  /**
   * What happens when an earlier change turns out to have been made. By default, one that asked for the same within
   * the last hour counts as this one, and any other ends this one with the error "earlier_change".
   * - "counts": as by default, but without the hour: for what nobody would want twice.
   * - "isAmended": there is only one such record. This change is sent all the same, unless the earlier one asked for
   *   the same. `call` runs after the look, so that it can choose between POST and PATCH by the store.
   * - "isSettled": the earlier change isn't looked for. For a change that does no harm when made twice, or whose
   *   caller has just called `settleIO`. Its own note only serves later calls of `settleIO`.
   */
  earlier?: 'counts' | 'isAmended' | 'isSettled'
  /** The answer only says that the change has begun. The note stays until a later look finds the change made. */
  staysOpen?: boolean
}

interface Tools {
  appStore: AppStore
  runIO: <Body, Result>(
    call: () => Promise<ApiResponse<Body>>,
    io: IO<Body, Result>,
  ) => Promise<IOResult<Result>>
  whileBusy: <End>(task: Promise<End>) => Promise<End>
}

interface Ended<Asked, Result> {
  asked: Asked
  outcome: IOResult<Result>
  /** The request left so long ago that a press which asks for the same may well mean another one. */
  isLongAgo?: boolean
  /** A look has just found the change, in a list that it has loaded. */
  isFound?: boolean
}

type Note<Asked, Result, Before> = ReturnType<typeof getChangeNote<Asked, Result, Before>>

const earlierChange = (earlier: unknown): ApiError => ({
  code: 'earlier_change',
  meta: { handled: true, earlier },
})

/** Milliseconds for which the same press again is taken for a second try. */
const retryTime = 60 * 60_000

interface Settling {
  showError?: boolean
  /** The caller sends the change again when it wasn't made. So this may take some seconds. */
  isRetry?: boolean
}

/**
 * Finds out how the earlier change has ended, be it noted on the disk or just waited for. Undefined when there is
 * none, or it wasn't made.
 */
const settle = async <Asked, Result, Before>(
  note: Note<Asked, Result, Before>,
  { showError = true, isRetry = false }: Settling,
  waitedFor?: Ended<Asked, Result>,
): Promise<Ended<Asked, Result> | undefined> => {
  if (waitedFor && !waitedFor.outcome.error) return waitedFor
  for (const sent of note.isSignedOut() ? [] : note.read()) {
    const { asked, sentAt } = sent
    const { result, error } = await (isRetry ? note.checkForRetry(sent) : note.check(sent))
    if (error?.meta?.isUnsettled && showError) NotificationService.showError(defaultErrorMessage)
    if (error) return { asked, outcome: { error } }
    if (result !== undefined)
      return { asked, outcome: { result }, isLongAgo: Date.now() - sentAt > retryTime, isFound: true }
  }
  return undefined
}

/** The part of `useIO` for changes that must not be made twice. */
export const createChangeIO = ({ appStore, runIO, whileBusy }: Tools) => {
  const send = async <Body, Result, Asked, Before>(
    call: () => Promise<ApiResponse<Body>>,
    { asked, before, staysOpen, thenReload: _, ...io }: OnceIO<Body, Result, Asked, Before>,
    note: Note<Asked, Result, Before>,
    sentAt: number,
  ): Promise<IOResult<Result>> => {
    if (note.isSignedOut()) return { error: forgotten }
    const earlier = note.read()
    const isRepeat = earlier.some((each) => isSame(each.asked, asked))
    const sent = { kind: io.kind, subject: io.subject, asked, before, sentAt, lostAt: Date.now() }
    await note.open(sent)
    if (note.isSignedOut()) return { error: forgotten }

    let looked: IOResult<Result | undefined> | undefined
    const { result, error } = await runIO(call, {
      ...io,
      isRepeat,
      lookAgain: async () => {
        // A slow platform may have made the change only now.
        note.open({ ...sent, lostAt: Date.now() })
        looked = await note.check(sent)
        return looked.result
      },
      onFailure: (response) => {
        if (isRefusal(response) && !looked?.error) note.restore(earlier)
        io.onFailure?.(response)
      },
    })
    if (note.isSignedOut()) return { error: forgotten }
    if (error) return { error: { ...error, ...(looked?.error && { meta: looked.error.meta }) } }
    if (!looked && staysOpen) note.open({ ...sent, lostAt: undefined })
    else if (!looked) note.endAsMade(asked, result)
    return { result }
  }

  /**
   * As `runIO`, for a change that must not be made twice. It is noted on the disk before it is sent, and until it is
   * known how it has ended. Without a clear answer, `look` asks the platform whether it was made. As long as a change
   * is noted, the next one also begins with that look.
   * - A result: the change was made, now or by an earlier try that asked for the same.
   * - An error with `meta.isUnsettled`: nobody can tell yet. A toast has said so, and the next press looks first.
   * - The error "earlier_change": a change that asked for something else, or for the same over an hour ago, turned
   *   out to be made, and its `onMade` has run. It may come from another screen, so tell the client what it was, by
   *   `meta.earlier`. Nothing was sent; the next press sends.
   * - Any other error: the change wasn't made.
   */
  const runOnceIO = async <Body, Asked, Result = Body, Before = undefined>(
    call: () => Promise<ApiResponse<Body>>,
    io: OnceIO<Body, Result, Asked, Before>,
  ): Promise<IOResult<Result>> => {
    const { asked, showError = true, thenReload } = io
    const note = getChangeNote<Asked, Result, Before>(appStore, io)

    const run = async (waitedFor?: Ended<Asked, Result>): Promise<Ended<Asked, Result>> => {
      // A second press for the same gets the result of the first.
      if (waitedFor && !waitedFor.isLongAgo && isSame(waitedFor.asked, asked)) return waitedFor
      // Taken before the look, so that later looks also find what this one has just missed.
      const sentAt = Date.now()
      const earlier =
        io.earlier === 'isSettled' ? undefined : await settle(note, { showError, isRetry: true }, waitedFor)
      if (earlier?.outcome.error) return { asked, outcome: earlier.outcome }
      const isMade = earlier && isSame(earlier.asked, asked) && (io.earlier || !earlier.isLongAgo)
      if (earlier && !isMade && io.earlier !== 'isAmended')
        return { asked, outcome: { error: earlierChange(earlier.asked) } }

      const outcome = isMade ? earlier.outcome : await send(call, io, note, sentAt)
      if (!outcome.error) await waitForReload(attempt(() => thenReload?.()))
      return { asked, outcome }
    }

    const { outcome } = await whileBusy(takeChangeTurn(io, run))
    return note.isSignedOut() ? { error: forgotten } : outcome
  }

  /**
   * Finds out how a noted change has ended, for code that must know it before going on. Loads nothing when none is
   * noted. The result is the change if it turns out to be made, else undefined. An error means that nobody can tell
   * yet; a toast has said so.
   */
  const settleIO = async <Asked, Result, Before = undefined>(
    change: Change<Asked, Result, Before>,
    how: Settling = {},
  ): Promise<IOResult<(Omit<Ended<Asked, Result>, 'outcome'> & { result: Result }) | undefined>> => {
    const note = getChangeNote<Asked, Result, Before>(appStore, change)
    const ended = await whileBusy(
      takeChangeTurn<Ended<Asked, Result> | undefined>(change, (waitedFor) => settle(note, how, waitedFor)),
    )
    if (note.isSignedOut()) return { error: forgotten }
    if (ended?.outcome.error) return { error: ended.outcome.error }
    if (!ended) return { result: undefined }
    const { outcome, ...made } = ended
    return { result: { ...made, result: outcome.result as Result } }
  }

  return { runOnceIO, settleIO }
}
