/*
 * Sends the password to the two-factor switch and passes the resulting state to the flow.
 */
import { useFlowReport, useSetup2FA } from '@/hooks'
import { usePasswordForm } from '../usePasswordForm'

export const useVerifyTwoFactorScreen = () => {
  const report = useFlowReport('VerifyTwoFactorScreen')
  const { isFetching, is2FAClientEnabled, setup2FA } = useSetup2FA()
  const form = usePasswordForm(async (password) => {
    const { result, error } = await setup2FA(password)
    if (!error) report('next', { twoFactorState: result?.state })
    // True empties the password field; after an error it keeps its text.
    return !error
  })
  return { ...form, isFetching, is2FAClientEnabled, handleCancel: () => report('cancel') }
}
