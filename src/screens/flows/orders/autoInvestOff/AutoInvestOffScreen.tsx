import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { useAutoInvestOff } from './useAutoInvestOff'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 5 },
})

/** A sale has switched AutoInvest off. */
export const AutoInvestOffScreen = ({ route }: ScreenProps<'AutoInvestOffScreen'>) => {
  const { isLoading, handleContinue } = useAutoInvestOff(route.params)
  return (
    <Layout>
      <Header rightPartText="Close" onRightPartClick={handleContinue} />
      <Content scrollable style={styles.page}>
        <Heading align="center">Reactivating AutoInvest</Heading>
        <Typography align="center">
          A Sell order automatically turns off AutoInvest. To reactivate AutoInvest, go to Options menu after
          you have withdrawn the proceeds of your Sell order.
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block loading={isLoading} disabled={isLoading} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
