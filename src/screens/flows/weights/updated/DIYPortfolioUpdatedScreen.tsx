import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { dashboard, portfolioPage, reset } from '@/services'
import { Button, Footer, Layout } from '@/ui'

/** The end of editing: its only way on is the portfolio's page, with the dashboard under it. */
export const DIYPortfolioUpdatedScreen = ({ route }: ScreenProps<'DIYPortfolioUpdatedScreen'>) => {
  const { portfolioId } = route.params
  const handleContinue = () => reset([dashboard, portfolioPage({ portfolioId })], { keepsPages: true })
  return (
    <Layout safeTop>
      <Outcome
        icon="success"
        title="Target weights updated"
        text="Ready to invest with your new target weights? Continue to fund or rebalance your portfolio to align with your updated strategy."
      />
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
