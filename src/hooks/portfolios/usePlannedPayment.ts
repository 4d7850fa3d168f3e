import { NotificationService, session } from '@/services'
import type { QuickStartDraft } from '@/store'
import { getDraftQuickStart, PortfolioActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePortfolioMoneyIO } from './usePortfolioMoneyIO'

/** The payment that a client has planned for a portfolio which is being made. */
export const usePlannedPayment = () => {
  const { dispatch, getState } = useAppStore()
  const { createPortfolioQuickStartIO } = usePortfolioMoneyIO()

  /**
   * Answers whether it may work later. What the platform refuses is told and forgotten: it would be refused for ever.
   */
  const sendPlannedPayment = async (portfolioId: number, quickstart: QuickStartDraft) => {
    const isSignedOut = session.watch()
    const { error } = await createPortfolioQuickStartIO({ portfolioId, quickstart }, { showError: false })
    if (!error || isSignedOut()) return false
    if (error.meta?.isUnsettled) return true
    dispatch(PortfolioActions.forgetUnsavedQuickStart({ portfolioId }))
    NotificationService.showError('The payment that you planned for your new portfolio could not be saved')
    return false
  }

  /** What can't be saved now is kept, and saved later: the portfolio is sound without it. */
  const savePlannedPayment = async (portfolioId: number) => {
    const quickStart = getDraftQuickStart(getState())
    if (await sendPlannedPayment(portfolioId, quickStart))
      dispatch(PortfolioActions.setUnsavedQuickStart({ portfolioId, quickStart }))
  }

  return { savePlannedPayment, sendPlannedPayment }
}
