import type { ApiResponse } from '@/api'
import { Auth2FAApi, ContactApi } from '@/api'
import type { FlowName } from '@/services'

/** Sends a code to the phone given, or to the one on file. */
export type SmsAction = (fields?: { phone?: string }) => Promise<ApiResponse<unknown>>

/** For a journey that asks for no code: a refusal, so that nobody waits for an SMS. */
const sendNothing: SmsAction = async () => ({
  ok: false,
  status: 400,
  problem: 'CLIENT_ERROR',
  data: { error: 'empty_response' },
  headers: {},
  config: { headers: {} },
})

const confirmOnSetup: SmsAction = ({ phone = '' } = {}) => Auth2FAApi.confirmPhoneOnSetup(phone)
const confirmContact: SmsAction = ({ phone = '' } = {}) => ContactApi.confirmPhone(phone)

/** A journey, the login, or an empty text when no journey runs. */
type Occasion = FlowName | 'auth' | ''

const actions: Partial<Record<Occasion, SmsAction>> = {
  auth: () => Auth2FAApi.sendAuthorizationSms(),
  'client-setup2FA-v2': confirmOnSetup,
  'client-setup2FA-v3': confirmOnSetup,
  // A phone that is merely confirmed would get no codes at a login.
  'client-logout2FA': confirmOnSetup,
  'client-edit-phone': confirmContact,
}

/** The call that sends an SMS code on this occasion. */
export const useSmsSend = (occasion: Occasion) => ({ action: actions[occasion] ?? sendNothing })
