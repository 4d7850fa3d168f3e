/*
 * Puts a password form in front of the phone steps. useIdentity supplies the control, the fetching
 * flag and the handlers; PasswordCheck submits through handleConfirm, while Cancel in the header
 * reports straight to the flow.
 */
import { Header } from '@/components'
import { Layout } from '@/ui'
import { PasswordCheck } from '../PasswordCheck'
import { useIdentity } from './useIdentity'

/** Asks for the password before the phone can be changed. */
export const IdentityScreen = () => {
  const { isFetching, control, handleConfirm, handleCancel } = useIdentity()
  return (
    <Layout keyboard customHeader>
      <Header rightPartText="Cancel" onRightPartClick={handleCancel} />
      <PasswordCheck
        text="To confirm or change your phone number enter your Brimvale password."
        control={control}
        isFetching={isFetching}
        onConfirm={handleConfirm}
      />
    </Layout>
  )
}
