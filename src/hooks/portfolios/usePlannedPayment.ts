import { session } from '@/services'
import { getDraftQuickStart, PortfolioActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePortfolioMoneyIO } from './usePortfolioMoneyIO'

/** The payment that a client has planned for a portfolio which is being made. */
export const usePlannedPayment = () => {
  const { dispatch, getState } = useAppStore()
  const { createPortfolioQuickStartIO } = usePortfolioMoneyIO()

  /** What can't be saved now is kept, and saved later: the portfolio is sound without it. */
  const savePlannedPayment = async (portfolioId: number) => {
    const isSignedOut = session.watch()
    const quickstart = getDraftQuickStart(getState())
    const { error } = await createPortfolioQuickStartIO({ portfolioId, quickstart }, { showError: false })
    if (error && !isSignedOut())
      dispatch(PortfolioActions.setUnsavedQuickStart({ portfolioId, quickStart: quickstart }))
  }

  return { savePlannedPayment }
}
