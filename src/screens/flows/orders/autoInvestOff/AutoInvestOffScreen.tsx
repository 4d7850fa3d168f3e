/*
 * Tells the client how to switch AutoInvest on again and leads on from there. "Close" and
 * "Continue" run the same handler, which comes from the hook together with the loading state; the
 * button shows that state and is disabled meanwhile.
 */
import { Header, Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { useAutoInvestOff } from './useAutoInvestOff'

/** A sale has switched AutoInvest off. */
export const AutoInvestOffScreen = ({ route }: ScreenProps<'AutoInvestOffScreen'>) => {
  const { isLoading, handleContinue } = useAutoInvestOff(route.params)
  return (
    <Layout>
      <Header rightPartText="Close" onRightPartClick={handleContinue} />
      <Outcome
        title="Reactivating AutoInvest"
        text="A Sell order automatically turns off AutoInvest. To reactivate AutoInvest, go to Options menu after you have withdrawn the proceeds of your Sell order."
      />
      <Footer type="paper">
        <Button title="Continue" block loading={isLoading} disabled={isLoading} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
