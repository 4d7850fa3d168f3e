import { session } from '@/services'

let last: { session: number; end: Promise<unknown> } | undefined

/** Settles when no order of this client is on its way to the platform any more. */
export const submitsEnded = async () => {
  if (last?.session === session.current()) await last.end
}

/** One submit after another, whichever screens ask for them: the second then knows how the first has ended. */
export const queueSubmit = <Outcome>(submit: () => Promise<Outcome>): Promise<Outcome> => {
  const outcome = submitsEnded().then(submit)
  last = { session: session.current(), end: outcome.catch(() => undefined) }
  return outcome
}
