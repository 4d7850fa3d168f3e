import { StyleSheet } from 'react-native'
import { useBackBlocker } from '@/hooks'
import type { ScreenProps } from '@/services'
import { dashboard, reset } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: margin, gap: grid * 5 },
})

/** The end of editing: its only way on is the portfolio's page, with the dashboard under it. */
export const DIYPortfolioUpdatedScreen = ({ route }: ScreenProps<'DIYPortfolioUpdatedScreen'>) => {
  const { portfolioId } = route.params
  useBackBlocker()
  const handleContinue = () =>
    reset([dashboard, { root: 'Entities', screens: [{ name: 'PortfolioScreen', params: { portfolioId } }] }])
  return (
    <Layout safeTop>
      <Content scrollable style={styles.page}>
        <Icon size={64} source="success" />
        <Heading align="center">Target weights updated</Heading>
        <Typography align="center">
          Ready to invest with your new target weights? Continue to fund or rebalance your portfolio to align
          with your updated strategy.
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
