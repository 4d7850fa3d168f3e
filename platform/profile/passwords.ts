import { refuse } from '../http'
import type { Account } from '../world'

/** From this wrong password in a row on, the sign-in is blocked. */
const BLOCKED_FROM = 10

/** Refuses a wrong password with the given code, and any password once the sign-in is blocked. */
export const checkPassword = (account: Account, password: unknown, code: string) => {
  const { profile } = account
  if (profile.wrongPasswords < BLOCKED_FROM && password === account.password) {
    profile.wrongPasswords = 0
    return
  }
  profile.wrongPasswords += 1
  throw refuse(profile.wrongPasswords < BLOCKED_FROM ? code : 'captcha')
}
