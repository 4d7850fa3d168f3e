/*
 * Switches AutoInvest on for one portfolio and reports `next` for whichever screen uses it;
 * closing reports the same event without a request.
 */
import { useFlowReport, usePortfolioOperations } from '@/hooks'
import { useBrimvaleLinks } from '@/sheets'

/** For both screens that offer AutoInvest. The journey goes on whatever the platform answers. */
export const useAutoInvestActivation = (
  screen: 'AutoInvestExplanationScreen' | 'AutoInvestSuggestionScreen',
  { portfolioId }: { portfolioId: number },
) => {
  const report = useFlowReport(screen)
  const { isPortfolioIO, changeAutoInvestStatus } = usePortfolioOperations()
  const { handlePressOnAutoInvestTerms } = useBrimvaleLinks()

  const handleActivateAutoInvest = async () => {
    // The answer isn't read, so an error that comes back in it doesn't stop the report below.
    await changeAutoInvestStatus({ portfolioId, is_autoinvest_enabled: true })
    report('next')
  }

  return {
    isPortfolioIO,
    handleActivateAutoInvest,
    handleClose: () => report('next'),
    handlePressOnAutoInvestTerms,
  }
}
