import type { ApiResponse, Scope } from '@/api'
import { Auth2FAApi, foundAnswer, noAnswer } from '@/api'
import { formatPhone } from '@/services'
import { AuthActions, ClientActions, ContactActions, getOwner } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTwoFactorLook } from './useTwoFactorLook'

interface Confirmation {
  phone: string
  /** The code also switches two-factor authentication on. */
  isSetup: boolean
}

/**
 * Checks the code with which a signed-in client confirms a phone. A code works only once: after a lost answer, a
 * second try would be refused as wrong.
 */
export const usePhoneCodeIO = (asked: Confirmation) => {
  const { dispatch, getState } = useAppStore()
  const { runOnceIO } = useIO()
  const { lookFor } = useTwoFactorLook()

  const confirmation: Change<Confirmation, true> = {
    kind: 'phone-code',
    look: ({ asked: { phone, isSetup } }) =>
      lookFor(({ isEnabled, factors, owner }) => {
        const isConfirmed = owner?.phone_verified && formatPhone(owner.phone) === formatPhone(phone)
        return (isConfirmed && (!isSetup || (isEnabled && factors.includes('SMS')))) || undefined
      }),
    // Stored here too, so that the next screens are right even if the reload fails.
    onMade: ({ phone, isSetup }) => {
      const owner = getOwner(getState())
      if (owner) dispatch(ContactActions.updateContact({ ...owner, phone, phone_verified: true }))
      if (!isSetup) return
      dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
      dispatch(AuthActions.addAuthFactor('SMS'))
    },
  }

  /** Gives the platform's answer, or stands in for one that was lost. The screen tells of it. */
  const confirmPhoneCodeIO = async (code: string): Promise<ApiResponse<Partial<Scope>>> => {
    let answer: ApiResponse<Partial<Scope>> = noAnswer
    const send = async () => {
      answer = await Auth2FAApi.confirmPhoneCode(code)
      return answer
    }
    const { error } = await runOnceIO(send, {
      ...confirmation,
      asked,
      earlier: 'isAmended',
      showError: false,
      pick: () => true as const,
    })
    if (error) return error.meta?.isUnsettled ? noAnswer : answer
    return answer.ok ? answer : foundAnswer({})
  }

  return { confirmPhoneCodeIO }
}
