import { entry } from '@/api'

let running: { email: string; isOver: () => boolean; end: Promise<void> } | undefined

/**
 * True from the request for a new account until that client's first journey has started: no other journey may start
 * meanwhile.
 */
export const isSigningUp = () => running !== undefined && !running.isOver()

/** The same sign-up counts once, however often it is asked for. One with another address ends it. */
export const signUpOnce = (email: string, signUp: () => Promise<void>) => {
  if (running?.email === email && isSigningUp()) return running.end
  const end = signUp().finally(() => {
    if (running === own) running = undefined
  })
  // `signUp` has called `entry.begin` by now, so this only ends with a later try.
  const own = { email, isOver: entry.watch(), end }
  running = own
  return end
}
