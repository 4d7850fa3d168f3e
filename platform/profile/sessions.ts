import { randomUUID } from 'node:crypto'
import type { TokenAnswer } from '../../src/api/records/client'
import { MINUTE } from '../days'
import type { Session, World } from '../world'

const ACCESS_LIFE = 30 * MINUTE
const REFRESH_LIFE = 30 * 24 * 60 * MINUTE
const GRACE = MINUTE

export const FULL_SCOPE = 'fully_authorised'

/** New tokens for this sign-in. Those given before live on. */
export const giveTokens = (session: Session): TokenAnswer => {
  const [accessToken, refreshToken] = [randomUUID(), randomUUID()]
  session.accessTokens.set(accessToken, Date.now() + ACCESS_LIFE)
  session.refreshTokens.set(refreshToken, Date.now() + REFRESH_LIFE)
  return { access_token: accessToken, refresh_token: refreshToken, scope: session.scope }
}

export const openSession = (world: World, accountId: number, scope: string) => {
  const session: Session = {
    accountId,
    scope,
    accessTokens: new Map(),
    refreshTokens: new Map(),
    push: null,
    phoneVerified: false,
  }
  world.sessions.push(session)
  return { session, tokens: giveTokens(session) }
}

/** The session of a valid access token. */
export const findSession = (world: World, accessToken: string): Session | null =>
  world.sessions.find((session) => (session.accessTokens.get(accessToken) ?? 0) > Date.now()) ?? null

/** New tokens for a refresh token. It works once, and a moment longer for a call whose answer got lost. */
export const refreshSession = (world: World, refreshToken: string): TokenAnswer | null => {
  const now = Date.now()
  const endOf = ({ refreshTokens }: Session) => refreshTokens.get(refreshToken) ?? 0
  const session = world.sessions.find((each) => endOf(each) > now)
  if (!session) return null
  session.refreshTokens.set(refreshToken, Math.min(endOf(session), now + GRACE))
  return giveTokens(session)
}

export const endSession = (world: World, refreshToken: string) => {
  world.sessions = world.sessions.filter(({ refreshTokens }) => !refreshTokens.has(refreshToken))
}

/** The second factor is passed, or set up. Holds for the tokens already given, too. */
export const raiseScope = (session: Session) => {
  session.scope = FULL_SCOPE
}
