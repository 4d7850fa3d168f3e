import { SecurityService } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { api } from '../client/api'
import type { LoginRequest } from '../records/client'
import type { Id } from '../records/common'
import type {
  AuthFactors,
  PushStatus,
  RecoveryLogin,
  RecoveryPhrase,
  Scope,
  TwoFactorDetails,
  TwoFactorSetup,
} from '../records/twoFactor'

const withDevice = (fields: object) => ({ ...fields, device_id: SecurityService.getDeviceId() })

/** Two-factor authentication. */
export const Auth2FAApi = {
  /** With the token of a set-up link. */
  setup: (fields: { factor: 'PUSH'; token: string; action: 'enable' }) =>
    api.post('/oauth/2fa/setup/', withDevice(fields)),
  /** With the client's password. */
  setupDeprecated: (fields: { password: string; action: 'enable' | 'disable'; type: 'push_and_sms' }) =>
    api.record.post<TwoFactorSetup>('/oauth/2fa/setup/', withDevice(fields)),
  setupEmail: () => api.post('/oauth/2fa/setup/email/'),
  confirmPhoneOnSetup: (phone: string) => api.post('/oauth/2fa/setup/phone_confirmation/', { phone }),
  getStatus: () => api.maybeEmpty.get<PushStatus>('/oauth/2fa/status/'),
  getDetails: () => api.maybeEmpty.get<TwoFactorDetails>('/oauth/2fa/details/'),
  /** Sends the push again. */
  resend: () => api.post('/oauth/2fa/resend/', {}),
  /** Answers a login request of another device; `key` is that request's token. */
  confirm: (key: string, action: 'allow' | 'deny', remember: boolean) =>
    api.post('/oauth/2fa/auth/', withDevice({ key, action, remember })),
  /** An empty record when no login waits. */
  getRequests: () => api.maybeEmpty.get<LoginRequest | Record<string, never>>('/oauth/2fa/requests/'),
  sendAuthorizationSms: () => api.post('/oauth/2fa/sms/send/', {}),
  confirmSmsCode: (key: string) => api.record.post<Scope>('/oauth/2fa/sms/auth/', { key, remember: false }),
  /** The same outside a login, where the answer may name no scope, or have no body. */
  confirmPhoneCode: (key: string) =>
    api.post('/oauth/2fa/sms/auth/', { key, remember: false }) as Promise<ApiResponse<Partial<Scope>>>,
  generateRecoveryCode: () => api.record.post<RecoveryPhrase>('/oauth/2fa/recovery_codes/'),
  loginWithRecoveryCode: (code: string) =>
    api.maybeEmpty.post<RecoveryLogin>('/oauth/2fa/recovery_codes/auth/login/', { code }),
  /** While two-factor authentication is on. */
  confirmRecoveryCode: (id: Id) => api.post(`/oauth/2fa/recovery_codes/${id}/confirm/`),
  /** While it is being set up. */
  setupRecoveryCode: (id: Id) => api.post(`/oauth/2fa/setup/recovery_codes/${id}/confirm/`),
  getAuthFactors: () => api.maybeEmpty.get<AuthFactors>('/oauth/2fa/auth_factors/'),
}
