/*
 * Gets a verdict on the client's identity, puts it into the store, and lets the caller go on once
 * the state behind the overlay has been reset.
 */
import { useAppDispatch, useContactIO, useIdentityCheck } from '@/hooks'
import { AppsFlyerService, wait } from '@/services'
import { ContactActions } from '@/store'
import { trackStep } from '../trackStep'

/** Milliseconds for which the success shows. */
const successTime = 2000

/** Runs the identity check until its overlay has closed. The result decides which steps follow. */
export const useIdentityVerification = () => {
  const dispatch = useAppDispatch()
  const { fetchContactsIO } = useContactIO()
  const { identityCheckState, processIdentityCheck, resetIdentityCheck } = useIdentityCheck()

  const verifyIdentity = async (onEnd: () => unknown) => {
    const verdict = await processIdentityCheck()
    // Neither the reset nor onEnd runs after this, so the step isn't submitted and the client
    // stays on its page.
    if (verdict === 'unknown') return
    const isIdentityVerified = verdict === 'success'
    fetchContactsIO()
    // Must come before onEnd: the wizard reads the store when a step is submitted, and a verified
    // identity takes the photo and proof steps out.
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
