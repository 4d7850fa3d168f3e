import { forgotten, getErrorMessageByCode } from '@/api'
import { formatMoney, NotificationService } from '@/services'
import { useMoneyReload } from '../money/useMoneyReload'
import type { AnnouncedTransfer, CashMove } from './useTransactionIO'
import { useTransactionIO } from './useTransactionIO'

/** Moves cash between portfolios and cancels announced payments, and tells the client how that has ended. */
export const useTransaction = () => {
  const { isIO, cancelTransactionIO, moveCashBetweenPortfoliosIO } = useTransactionIO()
  const { reloadAfterMoney } = useMoneyReload()

  const moveCashBetweenPortfolios = async (move: CashMove) => {
    const { error } = await moveCashBetweenPortfoliosIO(move)
    const earlier = error?.meta?.earlier as Pick<CashMove, 'amount'> | undefined
    // Names the amount of the earlier move, since the form may show another one by now.
    if (earlier)
      NotificationService.showSuccess(
        `Cash has been moved: the ${formatMoney(earlier.amount, { isFloat: true })} you asked for earlier. Nothing else was sent.`,
      )
    // When the platform has sent a message, a toast shows it already.
    else if (error && error !== forgotten && !error.message)
      NotificationService.showError(getErrorMessageByCode(error.code))
    return { success: !error }
  }

  /** Takes back a payment that was only announced. Answers whether that is settled: nothing is left to cancel. */
  const cancelTransaction = async ({ transactionId, portfolioId }: AnnouncedTransfer) => {
    const { error } = await cancelTransactionIO({ transactionId, portfolioId })
    if (error === forgotten) return false
    if (!error) NotificationService.showSuccess('Transaction cancelled')
    // The platform refuses when the money has arrived meanwhile.
    reloadAfterMoney(portfolioId)
    return !error?.meta?.isUnsettled
  }

  return { isIO, moveCashBetweenPortfolios, cancelTransaction }
}
