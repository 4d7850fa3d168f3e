import { defaultErrorMessage } from '@/api'
import { handOverQuickStart, useApprovalCheck, useAppStore, usePortfolioMoneyIO } from '@/hooks'
import type { SystemSheets } from '@/services'
import { NotificationService, navigate, navigationRef, session } from '@/services'
import { getDraftQuickStart } from '@/store'

/** Saves a finished draft, or leaves that to the journey that creates its portfolio. */
export const useQuickStartCompletion = (
  { portfolioId, securityId, isCreatePortfolio, manageType }: SystemSheets['QuickStartSheet'],
  close: () => void,
  onFailure: () => void,
) => {
  const { dispatch, getState } = useAppStore()
  const checkApproval = useApprovalCheck()
  const { isIO, createPortfolioQuickStartIO } = usePortfolioMoneyIO()

  const handOver = () => {
    close()
    return dispatch(handOverQuickStart({ portfolioId, securityId, manageType }))
  }

  const save = async () => {
    if (portfolioId === undefined) {
      NotificationService.showError(defaultErrorMessage)
      return close()
    }
    const isSignedOut = session.watch()
    navigate('Entities', 'PortfolioScreen', { portfolioId })
    const quickstart = getDraftQuickStart(getState())
    const { error } = await createPortfolioQuickStartIO({ portfolioId, quickstart })
    // The sheet stays open, so that the client can try again.
    if (error) return onFailure()
    close()
    // The sheet can be closed during the wait, and the client be busy with something else by now.
    const hasLeft = isSignedOut() || navigationRef.getCurrentRoute()?.name !== 'PortfolioScreen'
    if (!hasLeft) checkApproval(portfolioId)
  }

  return { isSaving: isIO, complete: isCreatePortfolio ? handOver : save }
}
