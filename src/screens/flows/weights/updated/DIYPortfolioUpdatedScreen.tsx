import { StyleSheet } from 'react-native'
import { useBackBlocker } from '@/hooks'
import type { ScreenProps } from '@/services'
import { reset } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Icon, Layout } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: margin, gap: grid * 5 },
})

/** The end of editing: its only way on is the portfolio's page, with the dashboard under it. */
export const DIYPortfolioUpdatedScreen = ({ route }: ScreenProps<'DIYPortfolioUpdatedScreen'>) => {
  const { portfolioId } = route.params
  useBackBlocker()
  const handleContinue = () =>
    reset([
      { root: 'Main', screens: [{ name: 'DashboardScreen' }] },
      { root: 'Entities', screens: [{ name: 'PortfolioScreen', params: { portfolioId } }] },
    ])
  return (
    <Layout safeTop>
      <Content scrollable style={styles.page}>
        <Icon size={64} source="success" />
        <Typography accessibilityRole="header" size={24} weight="semibold" lineHeight="small" align="center">
          Target weights updated
        </Typography>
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
