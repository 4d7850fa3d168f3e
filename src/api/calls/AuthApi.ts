import { getEndpoints, SecurityService } from '@/services'
import { authApi } from '../client/authApi'
import type { TokenAnswer } from '../records'

const postForm = <T>(url: string, fields: Record<string, string>) => {
  const pairs = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return authApi.post<T>(url, pairs.join('&'), {
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  })
}

const getDeviceId = () => SecurityService.getDeviceId() ?? ''

/** Tokens. */
export const AuthApi = {
  login: (username: string, password: string) =>
    postForm<TokenAnswer>('oauth/token/', {
      username,
      password,
      grant_type: 'password',
      device_id: getDeviceId(),
      client_id: getEndpoints().brimvale.clientId,
    }),
  refreshToken: (clientId: string, refreshToken: string) =>
    postForm<TokenAnswer>('oauth/token/', {
      client_id: clientId,
      refresh_token: refreshToken,
      grant_type: 'refresh_token',
      device_id: getDeviceId(),
    }),
  /** Ends the session of a refresh token. */
  logout: (clientId: string, token: string) =>
    postForm('oauth/revoke-token/', { client_id: clientId, token }),
  reauth: (password: string) => authApi.post<TokenAnswer>('oauth/reauth/', { password }),
  /** Whether the access token is still valid. */
  ping: () => authApi.get('/oauth/ping/'),
}
