import type { SignUp } from '@/api'
import { entry } from '@/api'
import { SecurityService } from '@/services'
import { isSame } from '../io/changeNote'

let running: { fields: SignUp; isOver: () => boolean; end: Promise<void> } | undefined

/**
 * True from the request for a new account until that client's first journey has started: no other journey may start
 * meanwhile.
 */
export const isSigningUp = () => running !== undefined && !running.isOver()

/**
 * An answer that is still to come signs nobody in any more. One that has come lets the client in: dropped while its
 * tokens are being stored, the account would be theirs, and the next try would find its address in use.
 */
export const giveUpSignUp = () => {
  if (isSigningUp() && !SecurityService.hasAccessToken()) entry.begin()
}

/** The same sign-up counts once, however often it is asked for. One with anything else in its fields ends it. */
export const signUpOnce = (fields: SignUp, signUp: () => Promise<void>) => {
  if (isSigningUp() && isSame(running?.fields, fields)) return running!.end
  const end = signUp().finally(() => {
    if (running === own) running = undefined
  })
  // `signUp` has called `entry.begin` by now, so this only ends with a later try.
  const own = { fields, isOver: entry.watch(), end }
  running = own
  return end
}
