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
 * Sends what lets a client in who is halfway: a code, a phrase, the token of a required set-up. When its answer is
 * lost, a new token tells whether it was accepted, and signs the client in if so.
 */
export const raiseScope = <Body>(call: () => Promise<ApiResponse<Body>>) =>
  send<Body | Scope>({ subject: session.current(), call, look })
