import { encodeFields } from '@/device'
import { getEndpoints, SecurityService } from '@/services'
import { authApi } from '../client/authApi'
import type { Client, TokenAnswer } from '../records/client'

const asHolderOf = (accessToken: string) => ({ headers: { Authorization: `Bearer ${accessToken}` } })

const asForm = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }

const askForTokens = (fields: Record<string, string>) =>
  authApi.record.post<TokenAnswer>('oauth/token/', encodeFields(fields), asForm)

const getDeviceId = () => SecurityService.getDeviceId() ?? ''

/** What a client needs to get in. */
export const AuthApi = {
  login: (username: string, password: string) =>
    askForTokens({
      username,
      password,
      grant_type: 'password',
      device_id: getDeviceId(),
      client_id: getEndpoints().brimvale.clientId,
    }),
  refreshToken: (clientId: string, refreshToken: string) =>
    askForTokens({
      client_id: clientId,
      refresh_token: refreshToken,
      grant_type: 'refresh_token',
      device_id: getDeviceId(),
    }),
  /** Ends the session of a refresh token. */
  logout: (clientId: string, token: string) =>
    authApi.post('oauth/revoke-token/', encodeFields({ client_id: clientId, token }), asForm),
  reauth: (password: string) => authApi.record.post<TokenAnswer>('oauth/reauth/', { password }),
  /** This and the next are for the holder of the access token, who isn't signed in on this phone yet. */
  replacePassword: (accessToken: string, oldPassword: string, newPassword: string) =>
    authApi.post(
      'client/password/change/',
      { old_password: oldPassword, new_password1: newPassword, new_password2: newPassword },
      asHolderOf(accessToken),
    ),
  getClient: (accessToken: string) =>
    authApi.record.get<Client>('client/', undefined, asHolderOf(accessToken)),
  /** Whether the access token is still valid. */
  ping: () => authApi.get('/oauth/ping/'),
}
