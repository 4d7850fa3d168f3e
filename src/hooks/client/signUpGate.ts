import { entry } from '@/api'

let running: { email: string; isOver: () => boolean; end: Promise<void> } | undefined

/** From the request until the new client's first journey has started: no other may start meanwhile. */
export const isSigningUp = () => running !== undefined && !running.isOver()

/** The same sign-up counts once, however often it is asked for. One with another address ends it. */
export const signUpOnce = (email: string, signUp: () => Promise<void>) => {
  if (running?.email === email && isSigningUp()) return running.end
  const end = signUp().finally(() => {
    if (running === own) running = undefined
  })
  // The sign-up has begun its try to get in by now.
  const own = { email, isOver: entry.watch(), end }
  running = own
  return end
}
