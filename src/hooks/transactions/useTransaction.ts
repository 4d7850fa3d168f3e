import { forgotten, getErrorMessageByCode } from '@/api'
import { formatMoney, NotificationService } from '@/services'
import { useMoneyReload } from '../money/useMoneyReload'
import { useNotificationIO } from '../notifications/useNotificationIO'
import type { AnnouncedTransfer, CashMove } from './useTransactionIO'
import { useTransactionIO } from './useTransactionIO'

/** The two changes of the client's transactions, and what the client is told of them. */
export const useTransaction = () => {
  const { isIO, cancelTransactionIO, moveCashBetweenPortfoliosIO } = useTransactionIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { reloadAfterMoney } = useMoneyReload()

  const moveCashBetweenPortfolios = async (move: CashMove) => {
    const { error } = await moveCashBetweenPortfoliosIO(move)
    const earlier = error?.meta?.earlier as Pick<CashMove, 'amount'> | undefined
    // The form may say another sum by now, or the same one weeks later.
    if (earlier)
      NotificationService.showSuccess(
        `Cash has been moved: the ${formatMoney(earlier.amount, { isFloat: true })} you asked for earlier. Nothing else was sent.`,
      )
    // The platform's own words are on the screen already, and say more.
    else if (error && error !== forgotten && !error.message)
      NotificationService.showError(getErrorMessageByCode(error.code))
    return { success: !error }
  }

  /** Takes back a payment that was only announced. */
  const cancelTransaction = async ({ transactionId, portfolioId }: AnnouncedTransfer) => {
    const { error } = await cancelTransactionIO({ transactionId, portfolioId })
    if (error === forgotten) return
    if (error) {
      // The payment may have arrived, or be gone already.
      await fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }, { showError: false })
      return
    }
    NotificationService.showSuccess('Transaction cancelled')
    reloadAfterMoney(portfolioId)
  }

  return { isIO, moveCashBetweenPortfolios, cancelTransaction }
}
