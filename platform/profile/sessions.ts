import { randomUUID } from 'node:crypto'
import type { TokenAnswer } from '../../src/api/records'
import type { Session, World } from '../world'

const MINUTE = 60_000
const ACCESS_LIFE = 30 * MINUTE
const REFRESH_LIFE = 30 * 24 * 60 * MINUTE
const GRACE = MINUTE

export const FULL_SCOPE = 'fully_authorised'

const newAccessToken = (session: Session): string => {
  const token = randomUUID()
  session.accessTokens.set(token, Date.now() + ACCESS_LIFE)
  return token
}

const answerWith = (session: Session, accessToken: string): TokenAnswer => ({
  access_token: accessToken,
  refresh_token: session.refreshToken,
  scope: session.scope,
})

/** New tokens for the same sign-in. The access tokens given before live on. */
export const renewSession = (session: Session): TokenAnswer => {
  session.usedRefreshToken = session.refreshToken || null
  session.graceEnds = Date.now() + GRACE
  session.refreshToken = randomUUID()
  session.refreshEnds = Date.now() + REFRESH_LIFE
  return answerWith(session, newAccessToken(session))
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
  return { session, tokens: renewSession(session) }
}

/** The session of a valid access token. */
export const findSession = (world: World, accessToken: string): Session | null =>
  world.sessions.find((session) => (session.accessTokens.get(accessToken) ?? 0) > Date.now()) ?? null

/** New tokens for a refresh token that is unused, or was used a moment ago by a call whose answer got lost. */
export const refreshSession = (world: World, refreshToken: string): TokenAnswer | null => {
  const now = Date.now()
  const unused = world.sessions.find(
    (session) => session.refreshToken === refreshToken && session.refreshEnds > now,
  )
  if (unused) return renewSession(unused)
  const repeated = world.sessions.find(
    (session) => session.usedRefreshToken === refreshToken && session.graceEnds > now,
  )
  return repeated ? answerWith(repeated, newAccessToken(repeated)) : null
}

export const endSession = (world: World, refreshToken: string) => {
  world.sessions = world.sessions.filter(
    (session) => session.refreshToken !== refreshToken && session.usedRefreshToken !== refreshToken,
  )
}

/** The second factor is passed, or set up. Holds for the tokens already given, too. */
export const raiseScope = (session: Session) => {
  session.scope = FULL_SCOPE
}
