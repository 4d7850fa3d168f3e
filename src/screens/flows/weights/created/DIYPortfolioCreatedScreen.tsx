import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { useBackBlocker } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { Button, Content, Footer, Heading, Icon, Layout, Spinner } from '@/ui'
import { usePortfolioCreated } from './usePortfolioCreated'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: margin, gap: grid * 5 },
})

const Success = () => {
  const { primary } = useTheme().theme.colors
  return (
    <>
      <Icon size={104} source="pieChart" tintColor={primary} />
      <Heading align="center">You're ready to start investing!</Heading>
      <Typography align="center">
        You've chosen your ETFs and set your portfolio weights. Now just add cash and place your first order —
        or enable AutoInvest to automate your investing.
      </Typography>
    </>
  )
}

/** The end of putting a portfolio together. */
export const DIYPortfolioCreatedScreen = ({ route }: ScreenProps<'DIYPortfolioCreatedScreen'>) => {
  useBackBlocker()
  const { isIO, hasFailed, handleContinue, handleCancel } = usePortfolioCreated(route.params.portfolioId)
  return (
    <Layout customHeader>
      <Header rightPartText={hasFailed ? 'Cancel' : undefined} onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        {isIO && (
          <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading">
            <Spinner />
          </View>
        )}
        {hasFailed && (
          <Typography align="center">
            We couldn't finish opening your portfolio. Continue to try again.
          </Typography>
        )}
        {!isIO && !hasFailed && <Success />}
      </Content>
      <Footer type="paper">
        <Button title="Continue" block disabled={isIO} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
