import { randomUUID } from 'node:crypto'
import type { SecondFactor } from '../../src/api/records/twoFactor'
import type { Account, Session, World } from '../world'
import { FULL_SCOPE, raiseScope } from './sessions'
import type { SentCode } from './state'

export const factorsOf = ({ profile }: Account): string[] =>
  profile.overrides.secondFactors ?? profile.factors

/** The scope that a sign-in gets for the password alone. */
export const scopeOfPassword = ({ client, profile }: Account) => {
  if (profile.overrides.loginScope) return profile.overrides.loginScope
  if (client.tfa === 'ENABLED') return '2fa_needed'
  return profile.mustSetUpFactor ? '2fa_enable_needed' : FULL_SCOPE
}

export const sendCode = ({ profile }: Account, purpose: SentCode['purpose'], phone: string) => {
  profile.sentCode = { purpose, phone, wrongKeys: 0 }
}

/** Asks the client's other devices to allow this sign-in. A newer sign-in's question replaces it. */
export const openPushRequest = ({ sessions }: World, session: Session) => {
  for (const other of sessions) {
    if (other.accountId === session.accountId && other.push?.state === 'WAITING') other.push = null
  }
  session.push = { token: randomUUID(), state: 'WAITING' }
}

export const startChallenge = (world: World, account: Account, session: Session) => {
  const factors = factorsOf(account)
  if (factors[0] === 'SMS' && account.client.phone) sendCode(account, 'LOGIN', account.client.phone)
  if (factors.includes('PUSH')) openPushRequest(world, session)
}

/** Two-factor is on from now on. The running sign-ins are not asked for it. */
export const enableFactor = (account: Account, factor: SecondFactor, session?: Session) => {
  const { client, profile } = account
  client.tfa = 'ENABLED'
  profile.mustSetUpFactor = false
  if (!profile.factors.includes(factor)) profile.factors.push(factor)
  if (session) raiseScope(session)
}
