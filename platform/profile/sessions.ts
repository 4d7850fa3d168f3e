import { randomUUID } from 'node:crypto'
import type { TokenAnswer } from '../../src/api/records'
import type { Session, World } from '../world'

const MINUTE = 60_000
const ACCESS_LIFE = 30 * MINUTE
const REFRESH_LIFE = 30 * 24 * 60 * MINUTE
const GRACE = MINUTE

const renew = (session: Session): TokenAnswer => {
  const accessToken = randomUUID()
  session.accessTokens.set(accessToken, Date.now() + ACCESS_LIFE)
  session.refreshToken = randomUUID()
  session.refreshEnds = Date.now() + REFRESH_LIFE
  return { access_token: accessToken, refresh_token: session.refreshToken, scope: session.scope }
}

export const openSession = (world: World, accountId: number, scope: string) => {
  const session: Session = {
    accountId,
    scope,
    accessTokens: new Map(),
    refreshToken: '',
    refreshEnds: 0,
    usedRefreshToken: null,
    graceEnds: 0,
    push: null,
    phoneVerified: false,
  }
  world.sessions.push(session)
  return { session, tokens: renew(session) }
}

/** The session of a valid access token. */
export const findSession = (world: World, accessToken: string): Session | null =>
  world.sessions.find((session) => (session.accessTokens.get(accessToken) ?? 0) > Date.now()) ?? null

/** New tokens for a refresh token that is unused, or was used a moment ago by an answer that got lost. */
export const refreshSession = (world: World, refreshToken: string): TokenAnswer | null => {
  const now = Date.now()
  const session = world.sessions.find(
    (each) =>
      (each.refreshToken === refreshToken && each.refreshEnds > now) ||
      (each.usedRefreshToken === refreshToken && each.graceEnds > now),
  )
  if (!session) return null
  if (session.refreshToken === refreshToken) {
    session.usedRefreshToken = refreshToken
    session.graceEnds = now + GRACE
  }
  return renew(session)
}

export const endSession = (world: World, refreshToken: string) => {
  world.sessions = world.sessions.filter(
    (session) => session.refreshToken !== refreshToken && session.usedRefreshToken !== refreshToken,
  )
}
