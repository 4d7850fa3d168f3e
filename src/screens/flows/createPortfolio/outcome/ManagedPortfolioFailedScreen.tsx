/*
 * Tells the client that no portfolio can be set up and gives two ways out. `useFailScreen` first
 * tracks which button was pressed, then reports `next` for a retake or `cancel` for the dashboard.
 * It tracks the button titles as texts of its own, so a renamed button needs the same change
 * there.
 */
import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { useFailScreen } from './useFailScreen'

/** No portfolio suits the client's answers. */
export const ManagedPortfolioFailedScreen = ({ route }: ScreenProps<'ManagedPortfolioFailedScreen'>) => {
  const { handleSubmit, handleCancel } = useFailScreen(route.params.portfolioId)
  return (
    <Layout safeTop>
      <Outcome
        icon="stop"
        title="We are sorry!"
        text={
          'Based on the answers provided, you won’t be able to set up a new portfolio with Brimvale. If, however, your circumstances change, you are welcome to re\u2011apply.'
        }
      />
      <Footer type="paper">
        <Button title="Retake questionnaire" type="outline" block onPress={handleSubmit} />
        <Button title="Dashboard" block onPress={handleCancel} />
      </Footer>
    </Layout>
  )
}
