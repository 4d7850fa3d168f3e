/*
 * Shows the answers given for a portfolio, above a footer that starts the questionnaire again. The
 * content also gets refreshLock, with which the portfolio, and so its lock, can be loaded anew.
 */
import { PortfolioAnswersScreenContent } from '@/components'
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Button, Footer, Layout } from '@/ui'
import { usePortfolioSettingsScreen } from './usePortfolioSettingsScreen'

/** The answers that a managed portfolio rests on. */
export const PortfolioSettingsScreen = ({ route }: ScreenProps<'PortfolioSettingsScreen'>) => {
  const { portfolioId } = route.params
  // The button can be disabled with no text below it: canRetake is also false while the answers
  // are unsettled, but only a lock is explained.
  const { isLockedPortfolio, canRetake, refreshLock, handleRetake } = usePortfolioSettingsScreen(portfolioId)
  return (
    <Layout>
      <PortfolioAnswersScreenContent portfolioId={portfolioId} refreshRest={refreshLock} />
      <Footer type="paper">
        <Button title="Retake questionnaire" block disabled={!canRetake} onPress={handleRetake} />
        {isLockedPortfolio && (
          <Typography size={14} align="center">
            You cannot retake the questionnaire while we are still processing your previous portfolio change.
          </Typography>
        )}
      </Footer>
    </Layout>
  )
}
