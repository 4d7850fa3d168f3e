import type { ApiResponse, PushStatus } from '@/api'
import { Auth2FAApi, AuthApi, getResponseError, isPlatformRefusal } from '@/api'
import { NotificationService, session } from '@/services'
import type { Attempt } from '../polling/createPolling'

/** Whether a 401 only means that the token has expired and couldn't be renewed, because the connection failed. */
const isTokenStale = async ({ status }: ApiResponse<unknown>) => status === 401 && !(await AuthApi.ping()).ok

/** Says nothing when it fails: the next attempt follows. */
const checkPushIO = async (): Promise<Attempt<PushStatus>> => {
  const response = await Auth2FAApi.getStatus()
  if (await isTokenStale(response)) return { done: false }
  const { ok, status, data } = response
  if (status === 401 || status === 404) return { done: true, value: { state: 'DENIED' } }
  const isDecided = ok && (data?.state === 'ALLOWED' || data?.state === 'DENIED')
  return isDecided ? { done: true, value: data } : { done: false }
}

const resendPushIO = async () => {
  const isSignedOut = session.watch()
  const response = await Auth2FAApi.resend()
  if (response.ok) return 'sent'
  if (isPlatformRefusal(response) && !(await isTokenStale(response))) return 'refused'
  if (!isSignedOut()) NotificationService.showError(getResponseError(response))
  return 'unanswered'
}

/** The push with which a client allows this login on their own phone. */
export const usePushApprovalIO = () => ({ checkPushIO, resendPushIO })
