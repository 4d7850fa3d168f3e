import type { PushStatus } from '@/api'
import { Auth2FAApi, defaultErrorMessage, isRefusal } from '@/api'
import { NotificationService, session } from '@/services'
import type { Attempt } from '../polling'

/** Says nothing when it fails: the next attempt follows. */
const checkPushIO = async (): Promise<Attempt<PushStatus>> => {
  const { ok, status, data } = await Auth2FAApi.getStatus()
  if (status === 401 || status === 404) return { done: true, value: { state: 'DENIED' } }
  const isDecided = ok && (data?.state === 'ALLOWED' || data?.state === 'DENIED')
  return isDecided ? { done: true, value: data } : { done: false }
}

const resendPushIO = async () => {
  const isSignedOut = session.watch()
  const response = await Auth2FAApi.resend()
  if (response.ok) return 'sent'
  if (isRefusal(response)) return 'refused'
  if (!isSignedOut()) NotificationService.showError(defaultErrorMessage)
  return 'unanswered'
}

/** The push with which a client allows this login on their own phone. */
export const usePushApprovalIO = () => ({ checkPushIO, resendPushIO })
