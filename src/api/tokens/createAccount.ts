import { getEndpoints } from '@/services'
import { AuthApi } from '../calls/AuthApi'
import type { SignUp } from '../calls/ClientApi'
import { ClientApi } from '../calls/ClientApi'
import { createAskingFirst } from '../client/askingFirst'
import { isPlatformRefusal } from '../errors'
import type { Id, TokenAnswer } from '../records'

const send = createAskingFirst()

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
export const createAccount = (fields: SignUp) =>
  send<TokenAnswer & { id?: Id }>({
    subject: fields.email,
    call: () => ClientApi.create(fields),
    look: () => signInSilently(fields),
  })
