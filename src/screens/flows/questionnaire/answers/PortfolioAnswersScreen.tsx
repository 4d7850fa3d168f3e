/*
 * Shows the earlier answers to the risk questionnaire and asks whether they still hold. The
 * content component draws the answers, while the hook says which buttons fit and what they do.
 */
import { Header, PortfolioAnswersScreenContent } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { usePortfolioAnswersScreen } from './usePortfolioAnswersScreen'

export const PortfolioAnswersScreen = ({ route }: ScreenProps<'PortfolioAnswersScreen'>) => {
  const { portfolioId } = route.params
  // Until isKnown there is no footer, and until isSettled its buttons are disabled. An updated
  // questionnaire leaves only the retake, because the old answers can't then be confirmed as they
  // are.
  const { isKnown, isSettled, isQuestionnaireUpdated, handleUpdate, handleConfirm } =
    usePortfolioAnswersScreen(portfolioId)
  return (
    <Layout>
      <Header hasBackButton />
      <PortfolioAnswersScreenContent
        portfolioId={portfolioId}
        title="Below are your previous answers to our risk questionnaire. Please confirm whether anything has changed."
      />
      {isKnown && (
        <Footer type="paper">
          {isQuestionnaireUpdated ? (
            <Button title="Retake questionnaire" block disabled={!isSettled} onPress={handleUpdate} />
          ) : (
            <>
              <Button
                title="Something has changed"
                type="outline"
                block
                disabled={!isSettled}
                onPress={handleUpdate}
              />
              <Button title="Answers are still correct" block disabled={!isSettled} onPress={handleConfirm} />
            </>
          )}
        </Footer>
      )}
    </Layout>
  )
}
