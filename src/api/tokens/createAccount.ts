import { getEndpoints, session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import type { SignUp } from '../calls/ClientApi'
import { ClientApi } from '../calls/ClientApi'
import { createAskingFirst, noAnswer } from '../client/askingFirst'
import { isPlatformRefusal, isRefusal } from '../errors'
import type { TokenAnswer } from '../records/client'
import type { Id } from '../records/common'
import { claimTokens, entry } from './entry'

const send = createAskingFirst()

/** The answer for a client who has begun anew meanwhile. As a 401 it shows no toast. */
const dropped: ApiResponse<never> = {
  ok: false,
  status: 401,
  problem: 'CLIENT_ERROR',
  headers: {},
  config: { headers: {} },
}

/**
 * The passwords that were sent for the latest address, and how often each, in memory only. Until an answer tells, any
 * of them may have opened its account.
 */
let sent: { email: string; passwords: Map<string, number> } | undefined

session.onEnd(() => {
  sent = undefined
})

interface Try extends NonNullable<typeof sent> {
  fields: SignUp
  /** The client has begun another sign-up or sign-in meanwhile, and doesn't want this account any more. */
  isOver: () => boolean
}

const revoke = ({ refresh_token }: TokenAnswer) => {
  AuthApi.logout(getEndpoints().brimvale.clientId, refresh_token)
}

const noteSending = ({ passwords, fields: { password } }: Try) =>
  passwords.set(password, (passwords.get(password) ?? 0) + 1)

const create = async (own: Try) => {
  const { fields, passwords, isOver } = own
  if (isOver()) return noAnswer
  noteSending(own)
  const response = await ClientApi.create(fields)
  // Another try with the same password, also a later one, may have got through.
  if (isRefusal(response) && passwords.get(fields.password) === 1) passwords.delete(fields.password)
  return response
}

/**
 * Signs in to an account that a lost try may have opened. Any other belongs to a client who has forgotten that they
 * have one, and stays as it is. Not by way of `TokenService`, which would show toasts and store the tokens: after a
 * sign-up the caller does both.
 */
const signInSilently = async ({ email, isOver }: Try, password: string) => {
  const response = await AuthApi.login(email, password)
  const tokens = response.ok ? response.data : undefined
  if (!tokens) return isPlatformRefusal(response) ? 'not made' : 'unknown'
  // Nobody takes them any more, and `claimTokens` ends them.
  if (isOver()) return tokens
  // An account with a second factor is no new one.
  const client = tokens.scope?.includes('2fa_needed')
    ? undefined
    : await AuthApi.getClient(tokens.access_token)
  if (client?.data?.state === 'NEW') return tokens
  revoke(tokens)
  return !client || client.ok ? 'not made' : 'unknown'
}

/** Signs in to the account if any try has opened it, and sees to it that it has the password chosen last. */
const find = async (own: Try) => {
  const {
    passwords,
    fields: { password },
    isOver,
  } = own
  for (const each of passwords.keys()) {
    const tokens = isOver() ? 'unknown' : await signInSilently(own, each)
    if (tokens === 'not made') continue
    if (tokens === 'unknown' || each === password || isOver()) return tokens
    noteSending(own)
    const { ok } = await AuthApi.replacePassword(tokens.access_token, each, password)
    if (ok) return tokens
    revoke(tokens)
    return 'unknown'
  }
  return 'not made'
}

/** Opens an account. When the answer is lost, a sign-in tells whether the account exists; that answer has no `id`. */
export const createAccount = async (fields: SignUp) => {
  const { email } = fields
  entry.begin()
  if (sent?.email !== email) sent = { email, passwords: new Map() }
  const { passwords } = sent
  const response = await claimTokens((isOver) => {
    const own = { email, passwords, fields, isOver }
    return send<TokenAnswer & { id?: Id }>({
      subject: email,
      call: () => create(own),
      look: () => find(own),
      isOver,
    })
  })
  if (response?.ok) sent = undefined
  return response ?? dropped
}
