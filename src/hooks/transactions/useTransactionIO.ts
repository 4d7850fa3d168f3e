import type { Decimal } from '@/api'
import { getAPIError, isRefusal, isVerdict, TransactionApi } from '@/api'
import { NotificationService, roundDown } from '@/services'
import { getTransactions, loadHasTransfers, loadTransactionSecurities, TransactionActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { useMoneyReload } from '../money/useMoneyReload'
import { useTransactionLook } from './useTransactionLook'
import { useTransactionPages } from './useTransactionPages'

export interface CashMove {
  portfolioIdFrom: number
  portfolioIdTo: number
  amount: Decimal
}

export interface AnnouncedTransfer {
  transactionId: number
  portfolioId: number
}

export const useTransactionIO = () => {
  const { isIO, runIO, runLoad, runOnceIO } = useIO()
  const { dispatch, getState } = useAppStore()
  const transactions = useTransactionPages('transactions', runIO)
  const transfers = useTransactionPages('transfers', runIO)
  const lookForTransaction = useTransactionLook()
  const { reloadAfterMoney } = useMoneyReload()

  const fetchTransactionSecuritiesIO = (load?: Load) => runLoad(loadTransactionSecurities, undefined, load)

  const initTransfersIO = () => runLoad(loadHasTransfers, undefined)

  /** Whether none of the portfolio's top-ups has this id any more. False too when they can't be loaded. */
  const isGone = async (announced: AnnouncedTransfer, cursor?: string): Promise<boolean> => {
    const query = { portfolio_id: [announced.portfolioId], types: ['topup'], cursor }
    const { result: page } = await runIO(() => TransactionApi.fetchTransactions(query), { showError: false })
    if (!page || page.items.some(({ id }) => id === announced.transactionId)) return false
    return page.next ? page.next !== cursor && isGone(announced, page.next) : true
  }

  /**
   * Without a clear answer the list tells whether it was taken back. An error with `meta.isUnsettled` is no refusal: it may
   * be taken back by the next try.
   */
  const cancelTransactionIO = async (announced: AnnouncedTransfer) => {
    const outcome = await runIO(() => TransactionApi.cancelTransaction(announced.transactionId), {
      pick: () => true,
      lookAgain: async () => (await isGone(announced)) || undefined,
      getError: (response) => ({ ...getAPIError(response), meta: { isUnsettled: !isVerdict(response) } }),
    })
    // Removed at once: a list that loads late, or fails to, would offer the same transfer again.
    if (!outcome.error) dispatch(TransactionActions.removeTransaction({ id: announced.transactionId }))
    return outcome
  }

  const moveCashBetweenPortfoliosIO = ({ portfolioIdFrom, portfolioIdTo, amount }: CashMove) =>
    runOnceIO(
      () =>
        TransactionApi.moveCashBetweenPortfolios({
          transfer_from: portfolioIdFrom,
          transfer_to: portfolioIdTo,
          amount,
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
        // Mostly refused because the balance is lower by now, so that is loaded again.
        onFailure: (response) => {
          if (isRefusal(response)) reloadAfterMoney(portfolioIdFrom, portfolioIdTo)
        },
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
