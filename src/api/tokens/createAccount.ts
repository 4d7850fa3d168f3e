import { getEndpoints } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import type { SignUp } from '../calls/ClientApi'
import { ClientApi } from '../calls/ClientApi'
import { createAskingFirst, noAnswer } from '../client/askingFirst'
import { isPlatformRefusal } from '../errors'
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
 * Signs in without `TokenService`, which would show toasts and store the tokens: after a sign-up the caller does
 * both.
 */
const signInSilently = async ({ email, password }: SignUp) => {
  const response = await AuthApi.login(email, password)
  const tokens = response.ok ? response.data : undefined
  if (!tokens) return isPlatformRefusal(response) ? 'not made' : 'unknown'
  if (!tokens.scope?.includes('2fa_needed')) return tokens
  // An account with a second factor is no new one.
  AuthApi.logout(getEndpoints().brimvale.clientId, tokens.refresh_token)
  return 'not made'
}

/** Opens an account. When the answer is lost, a sign-in tells whether the account exists; that answer has no `id`. */
export const createAccount = async (fields: SignUp) => {
  entry.begin()
  const response = await claimTokens((isOver) =>
    send<TokenAnswer & { id?: Id }>({
      subject: fields.email,
      // A client who has begun another sign-up or sign-in meanwhile doesn't want this account any more.
      call: async () => (isOver() ? noAnswer : ClientApi.create(fields)),
      look: async () => (isOver() ? 'unknown' : signInSilently(fields)),
    }),
  )
  return response ?? dropped
}
