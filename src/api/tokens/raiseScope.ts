import { session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { createAskingFirst } from '../client/askingFirst'
import type { Scope } from '../records/twoFactor'
import { TokenService } from './TokenService'

const send = createAskingFirst()

const look = async () => {
  const scope = await TokenService.renew()
  if (!scope) return 'unknown'
  return scope.includes('fully_authorised') && !scope.includes('2fa_enable_needed') ? { scope } : 'not made'
}

/**
 * Sends what completes a login: a code, a recovery phrase or the token of a required set-up. When the answer is lost,
 * new tokens tell whether it was accepted, and sign the client in if so.
 */
export const raiseScope = <Body>(call: () => Promise<ApiResponse<Body>>) =>
  send<Body | Scope>({ subject: session.current(), call, look })
