import { crash } from '@/device'
import { AnalyticService, getEndpoints, SecurityService, StoreService, session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import { isPlatformRefusal } from '../errors'
import { getCurrentScope } from './scope'
import { storeTokens } from './storeTokens'

const note = (message: string, data?: Record<string, unknown>) =>
  crash.addBreadcrumb({ category: 'auth', message: `Refresh token: ${message}`, data })

/** The platform doesn't want the client any more: ask for the sign-out. */
const endSession = ({ status, problem }: ApiResponse<unknown>) => {
  note('client error', { status })
  AnalyticService.trackEvent('logout', {
    bv_message: 'Unable to refresh token',
    bv_data: { status, problem },
  })
  const { links } = StoreService
  if (links) StoreService.getStore()?.dispatch(links.logout())
  return ''
}

const getRenewable = async () => {
  await SecurityService.adoptRenewedTokens()
  const token = getCurrentScope() && SecurityService.getRefreshToken()
  if (!token) note('Empty refresh data')
  return token
}

/** Asks for new tokens. Gives their scope, an empty text when there are none to be had, undefined without an answer. */
export const renewToken = async () => {
  const isSignedOut = session.watch()
  const token = await getRenewable()
  if (!token || isSignedOut()) return ''

  const response = await AuthApi.refreshToken(getEndpoints().brimvale.clientId, token)
  if (isSignedOut()) return ''
  if (response.ok) {
    const newScope = storeTokens(response.data)
    note('Refreshed')
    return newScope
  }

  const { status } = response
  if (status === 410 || status === 415) note('Deprecated API')
  else if (!isPlatformRefusal(response)) note('network error')
  else return endSession(response)
  return undefined
}

/** Makes sure that the access token is valid. Gives the scope, or an empty text when there is no valid one. */
export const refreshToken = async () => {
  const isSignedOut = session.watch()
  if (!(await getRenewable()) || isSignedOut()) return ''

  // A set-up on the web site raises the scope, and only a new token tells.
  const isSetupNeeded = getCurrentScope().includes('2fa_enable_needed')
  const isValid = !isSetupNeeded && (await AuthApi.ping()).ok
  if (isSignedOut()) return ''
  if (isValid) {
    note('Actual access token')
    return getCurrentScope()
  }
  return (await renewToken()) ?? getCurrentScope()
}
