import { Header, Outcome } from '@/components'
import { Button, Footer, Layout } from '@/ui'
import { useInitialScreen } from './useInitialScreen'

export const InitialScreen = () => {
  const { handleContinue, handleCancel } = useInitialScreen()
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Outcome title="Finish registration to start investing with Brimvale" />
      <Footer>
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
