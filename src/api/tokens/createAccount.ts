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

/** Passed over in silence, like an answer to a client who has signed out. */
const dropped: ApiResponse<never> = {
  ok: false,
  status: 401,
  problem: 'CLIENT_ERROR',
  headers: {},
  config: { headers: {} },
}

/** Not through `TokenService`: this says nothing and stores nothing, as the creation itself doesn't. */
const signInSilently = async ({ email, password }: SignUp) => {
  const response = await AuthApi.login(email, password)
  const tokens = response.ok ? response.data : undefined
  if (!tokens) return isPlatformRefusal(response) ? 'not made' : 'unknown'
  if (!tokens.scope?.includes('2fa_needed')) return tokens
  // An account with a second factor is no new one.
  AuthApi.logout(getEndpoints().brimvale.clientId, tokens.refresh_token)
  return 'not made'
}

/** Opens an account. When the answer is lost, a sign-in tells whether it exists; that one knows no `id`. */
export const createAccount = async (fields: SignUp) => {
  entry.begin()
  const response = await claimTokens((isOver) =>
    send<TokenAnswer & { id?: Id }>({
      subject: fields.email,
      // Whoever has begun anew wants no account of this one any more.
      call: async () => (isOver() ? noAnswer : ClientApi.create(fields)),
      look: async () => (isOver() ? 'unknown' : signInSilently(fields)),
    }),
  )
  return response ?? dropped
}
