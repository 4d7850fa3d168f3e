/*
 * Asks for the password behind the switch. The hook's handleConfirm does the switching;
 * is2FAClientEnabled only picks the word in the text, 'disable' when the factor is on and
 * 'activate' when it is off.
 */
import { Header } from '@/components'
import { Layout } from '@/ui'
import { PasswordCheck } from '../PasswordCheck'
import { useVerifyTwoFactorScreen } from './useVerifyTwoFactorScreen'

/** The password switches two-factor authentication on or off. */
export const VerifyTwoFactorScreen = () => {
  const { isFetching, control, is2FAClientEnabled, handleConfirm, handleCancel } = useVerifyTwoFactorScreen()
  return (
    <Layout keyboard customHeader>
      <Header
        title="2-factor authentication"
        hasBackButton
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      <PasswordCheck
        text={`To ${is2FAClientEnabled ? 'disable' : 'activate'} 2-factor authentication enter your Brimvale password.`}
        control={control}
        isFetching={isFetching}
        onConfirm={handleConfirm}
      />
    </Layout>
  )
}
