import type { Decimal } from '@/api'
import { TransactionApi } from '@/api'
import { NotificationService, roundDown, toNumber } from '@/services'
import { getTransactions, TransactionActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useMoneyReload } from '../money/useMoneyReload'
import { useTransactionLook } from './useTransactionLook'
import { useTransactionPages } from './useTransactionPages'

export interface CashMove {
  portfolioIdFrom: number
  portfolioIdTo: number
  amount: Decimal
}

export const useTransactionIO = () => {
  const { isIO, runIO, runOnceIO } = useIO()
  const { getState } = useAppStore()
  const transactions = useTransactionPages('transactions', runIO)
  const transfers = useTransactionPages('transfers', runIO)
  const lookForTransaction = useTransactionLook()
  const { reloadAfterMoney } = useMoneyReload()

  /** The ETFs that occur in the client's transactions. */
  const fetchTransactionSecuritiesIO = () =>
    runIO(TransactionApi.fetchTransactionSecurities, {
      store: (securities) => TransactionActions.setTransactionSecurities({ securities }),
    })

  /** Only finds out whether ETFs were ever moved. */
  const initTransfersIO = () =>
    runIO(() => TransactionApi.fetchTransfers({}), {
      pick: ({ items }) => items,
      store: (items) => TransactionActions.setHasTransfers(items.length > 0),
    })

  const cancelTransactionIO = ({ transactionId }: { transactionId: number }) =>
    runIO(() => TransactionApi.cancelTransaction(transactionId), { thenReload: transactions.reload })

  const moveCashBetweenPortfoliosIO = ({ portfolioIdFrom, portfolioIdTo, amount }: CashMove) =>
    runOnceIO(
      () =>
        TransactionApi.moveCashBetweenPortfolios({
          transfer_from: portfolioIdFrom,
          transfer_to: portfolioIdTo,
          amount: toNumber(amount),
        }),
      {
        kind: 'cash-move',
        subject: portfolioIdFrom,
        // "50" and "50.0" are the same move.
        asked: { portfolioIdTo, amount: roundDown(amount, 2) },
        before: getTransactions(getState())
          .filter(({ goal }) => goal === portfolioIdFrom)
          .map(({ id }) => id),
        pick: () => true as const,
        thenReload: transactions.reload,
        look: ({ asked, before, sentAt }) =>
          lookForTransaction({
            portfolioId: portfolioIdFrom,
            type: 'transfers',
            amount: asked.amount,
            since: sentAt,
            known: before,
          }),
        onMade: (asked) => {
          reloadAfterMoney(portfolioIdFrom, asked.portfolioIdTo)
          NotificationService.showSuccess('Cash has been moved')
        },
      },
    )

  return {
    isIO,
    fetchTransactionsIO: transactions.fetchFirstPage,
    fetchTransactionsAtCursorIO: transactions.fetchNextPage,
    fetchTransfersIO: transfers.fetchFirstPage,
    fetchTransfersAtCursorIO: transfers.fetchNextPage,
    fetchTransactionSecuritiesIO,
    initTransfersIO,
    cancelTransactionIO,
    moveCashBetweenPortfoliosIO,
  }
}
