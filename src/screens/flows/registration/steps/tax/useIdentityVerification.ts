import { useAppDispatch, useContactIO, useIdentityCheck } from '@/hooks'
import { AppsFlyerService, wait } from '@/services'
import { ContactActions } from '@/store'
import { trackStep } from '../trackStep'

/** Milliseconds for which the good news stands. */
const successTime = 2000

/** The identity check, from its start until its cover is gone. What it finds decides about the next steps. */
export const useIdentityVerification = () => {
  const dispatch = useAppDispatch()
  const { fetchContactsIO } = useContactIO()
  const { identityCheckState, processIdentityCheck, resetIdentityCheck } = useIdentityCheck()

  const verifyIdentity = async (onEnd: () => unknown) => {
    const verdict = await processIdentityCheck()
    if (verdict === 'unknown') return
    const isIdentityVerified = verdict === 'success'
    fetchContactsIO()
    dispatch(ContactActions.setIdentityVerified({ isIdentityVerified }))
    if (isIdentityVerified) {
      trackStep('identity_verified')
      AppsFlyerService.logEvent('identity_verified')
    }
    await wait(isIdentityVerified ? successTime : 0)
    resetIdentityCheck()
    onEnd()
  }

  return { identityCheckState, verifyIdentity }
}
