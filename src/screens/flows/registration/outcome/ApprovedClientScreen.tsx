/*
 * Shows the outcome that the hook picks for a business or an individual client, with one button
 * that reports to the flow.
 */
import { Outcome } from '@/components'
import { Button, Footer, Layout } from '@/ui'
import { useApprovedClient } from './useApprovedClient'

export const ApprovedClientScreen = () => {
  const { icon, title, description, handleContinue } = useApprovedClient()
  return (
    <Layout safeTop>
      <Outcome icon={icon} title={title} text={description} />
      <Footer>
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
