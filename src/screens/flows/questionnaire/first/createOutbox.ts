/** Answers whether the platform has it. */
type Send = (followsFailure: boolean) => Promise<boolean>

interface Line {
  /** Ends when all that was posted so far has been tried. */
  done: Promise<boolean>
  latest: Send
}

/** Sends in the background, one after the other for each subject, and knows what has not arrived. */
export const createOutbox = () => {
  const lines = new Map<string, Line>()

  const post = (subject: string, send: Send) => {
    const before = lines.get(subject)?.done
    const done = before ? before.then((hasArrived) => send(!hasArrived)) : send(false)
    lines.set(subject, { done, latest: send })
    return done
  }

  /** Waits for all, and repeats once what has failed. Answers whether everything has arrived. */
  const flush = async () => {
    const outcomes = await Promise.all(
      [...lines].map(async ([subject, { done, latest }]) => (await done) || post(subject, latest)),
    )
    return outcomes.every(Boolean)
  }

  return { post, flush }
}
