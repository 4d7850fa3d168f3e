/*
 * Opens the registration with a button whose effect depends on the kind of client: an individual
 * goes on with 'next', while a business leaves the flow.
 */
import { Header, Outcome } from '@/components'
import { useAppSelector, useFlowReport } from '@/hooks'
import { NotificationService } from '@/services'
import { getClient, isClientBusiness } from '@/store'
import { Button, Footer, Layout } from '@/ui'

export const InitialScreen = () => {
  const report = useFlowReport('InitialScreen')
  const isBusiness = isClientBusiness(useAppSelector(getClient))
  // The flow is cancelled first, and the message then tells the client where to go on.
  const sendToWebsite = () => {
    report('cancel')
    NotificationService.showInfo('Please return to our website to complete your registration.')
  }
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={() => report('cancel')} />
      <Outcome title="Finish registration to start investing with Brimvale" />
      <Footer>
        <Button title="Continue" block onPress={isBusiness ? sendToWebsite : () => report('next')} />
      </Footer>
    </Layout>
  )
}
