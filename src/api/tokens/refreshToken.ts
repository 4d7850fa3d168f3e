import { crash } from '@/device'
import { AnalyticService, getEndpoints, SecurityService, StoreService } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import { hasBody, isPlatformRefusal } from '../errors'
import { claimTokens, entry } from './entry'
import { getCurrentScope } from './scope'
import { storeTokens } from './storeTokens'

const note = (message: string, data?: Record<string, unknown>) =>
  crash.addBreadcrumb({ category: 'auth', message: `Refresh token: ${message}`, data })

/**
 * Whether the platform refuses new tokens. A 400 or 401 without a body counts too: a client who stayed signed in
 * after it could never load anything again.
 */
const isRefused = (response: ApiResponse<unknown>) =>
  isPlatformRefusal(response) || (!hasBody(response) && [400, 401].includes(response.status ?? 0))

/** The platform refuses new tokens, so the client has to be signed out. */
const endSession = ({ status, problem }: ApiResponse<unknown>) => {
  note('client error', { status })
  AnalyticService.trackEvent('logout', {
    bv_message: 'Unable to refresh token',
    bv_data: { status, problem },
  })
  const { bridge } = StoreService
  if (bridge) StoreService.getStore()?.dispatch(bridge.logout())
  return ''
}

const isLost = ({ problem }: ApiResponse<unknown>) =>
  problem === 'NETWORK_ERROR' || problem === 'CONNECTION_ERROR'

/**
 * A refresh token works once, and for a minute more in case its answer gets lost. So the request is sent again at once:
 * whoever tries again later would be signed out.
 */
const claimRenewal = (token: string) =>
  claimTokens(async (isOver) => {
    const ask = () => AuthApi.refreshToken(getEndpoints().brimvale.clientId, token)
    const response = await ask()
    return isLost(response) && !isOver() ? ask() : response
  })

const getRenewable = () => {
  const token = getCurrentScope() && SecurityService.getRefreshToken()
  if (!token) note('Empty refresh data')
  return token
}

/** Asks for new tokens. Gives their scope, an empty text when there are none to be had, undefined without an answer. */
export const renewToken = async () => {
  const token = getRenewable()
  if (!token) return ''

  const response = await claimRenewal(token)
  if (!response) return ''
  if (response.ok) {
    const newScope = await storeTokens(response.data)
    note('Refreshed')
    return newScope
  }

  const { status } = response
  if (status === 410 || status === 415) note('Deprecated API')
  else if (!isRefused(response)) note('network error')
  else return endSession(response)
  return undefined
}

/** Makes sure that the access token is valid. Gives the scope, or an empty text when there is no valid one. */
export const refreshToken = async () => {
  const isOver = entry.watch()
  if (!getRenewable()) return ''

  // When two-factor authentication has been set up on the web site, only a new token tells.
  const isSetupNeeded = getCurrentScope().includes('2fa_enable_needed')
  const isValid = !isSetupNeeded && (await AuthApi.ping()).ok
  if (isOver()) return ''
  if (isValid) {
    note('Actual access token')
    return getCurrentScope()
  }
  return (await renewToken()) ?? getCurrentScope()
}
