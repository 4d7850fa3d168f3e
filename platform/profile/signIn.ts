import { z } from 'zod'
import { TokenAnswer } from '../../src/api/records/client'
import { findAccount } from '../find'
import type { Call } from '../http'
import { readBody, refuse, route } from '../http'
import { scopeOfPassword, startChallenge } from './factors'
import { checkPassword } from './passwords'
import { endSession, giveTokens, openSession, refreshSession } from './sessions'

const Grant = z.discriminatedUnion('grant_type', [
  z.object({ grant_type: z.literal('password'), username: z.string(), password: z.string() }),
  z.object({ grant_type: z.literal('refresh_token'), refresh_token: z.string() }),
])

const getToken = ({ world, ...call }: Call) => {
  const grant = readBody(call, Grant)
  if (grant.grant_type === 'refresh_token') {
    const tokens = refreshSession(world, grant.refresh_token)
    if (!tokens) throw refuse('invalid_grant')
    return tokens
  }
  const account = findAccount(world, grant.username.trim())
  if (!account) throw refuse('password')
  checkPassword(account, grant.password, 'password')
  const { session, tokens } = openSession(world, account.client.id, scopeOfPassword(account))
  if (session.scope === '2fa_needed') startChallenge(world, account, session)
  return tokens
}

const revokeToken = ({ world, ...call }: Call) => {
  endSession(world, readBody(call, z.object({ token: z.string() })).token)
}

const confirmPassword = ({ account, session, body }: Call) => {
  checkPassword(account, body.password, 'wrong_password')
  return giveTokens(session)
}

export const signInRoutes = [
  route('POST', '/oauth/token/', getToken, { open: true, answer: TokenAnswer }),
  route('POST', '/oauth/revoke-token/', revokeToken, { open: true }),
  route('POST', '/oauth/reauth/', confirmPassword, { anyScope: true, answer: TokenAnswer }),
  route('GET', '/oauth/ping/', () => ({}), { anyScope: true }),
]
