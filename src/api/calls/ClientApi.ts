import { getEndpoints } from '@/services'
import { api } from '../client/api'
import { upload } from '../client/upload'
import type {
  Allowances,
  Client,
  ClientStats,
  NewClient,
  PromocodeBonus,
  PromocodeStatus,
} from '../records/client'

export interface SignUp {
  type: Client['type']
  email: string
  password: string
  /** The version agreed to. */
  agreed_with_privacy_policy: number | string
  agreed_with_promo_notifications: boolean
}

export type ClientChanges = Partial<
  Pick<
    Client,
    | 'agreed_with_terms'
    | 'agreed_with_risk_disclosure'
    | 'wealth_source'
    | 'other_wealth_source'
    | 'employment_status'
    | 'third_party_notification_email'
  > & { completed: true }
>

export const ClientApi = {
  fetch: () => api.record.get<Client>('/client/'),
  create: (fields: SignUp) =>
    api.record.post<NewClient>('/client/', { ...fields, client_id: getEndpoints().brimvale.clientId }),
  update: (fields: ClientChanges) => api.record.patch<Client>('/client/', fields, { answersRecord: true }),
  resetPassword: (fields: { email: string }) => api.post('/client/password/reset/', fields),
  changePassword: (oldPassword: string, newPassword: string, confirmation: string) =>
    api.post('/client/password/change/', {
      old_password: oldPassword,
      new_password1: newPassword,
      new_password2: confirmation,
    }),
  registerPushToken: (token: string, platform: string, permissionsStatus: string) =>
    api.post(
      `/client/${platform}/`,
      {
        registration_id: token,
        cloud_message_type: 'FCM',
        application_key: getEndpoints().brimvale.applicationKey,
        permissions_status: permissionsStatus,
      },
      { waitsItsTurn: true },
    ),
  sendMessage: (fields: { email: string; name: string; message: string }) =>
    api.post('/client/message/', fields),
  resendEmail: (fields: { email: string }) => api.patch('/client/verification_email/', fields),
  fetchClientStats: () => api.maybeEmpty.get<ClientStats>('/client/stats/'),
  signDeclaration: (fields: { declaration: 'ISA' | 'SIPP' }) => api.post('/client/declaration/sign/', fields),
  fetchAllowances: () => api.maybeEmpty.get<Allowances>('/allowances/'),
  fetchPromocodeStatus: () => api.maybeEmpty.get<PromocodeStatus>('/promocodes/status/'),
  applyPromocode: (fields: { promocode: string }) =>
    api.maybeEmpty.post<PromocodeBonus>('/promocodes/apply/', fields),
  uploadAvatar: (uri: string) =>
    upload<{ avatar: string }>(api.record, 'patch', '/client/avatar/', {
      uri,
      part: 'avatar',
      getName: () => 'avatar.jpg',
    }),
}
