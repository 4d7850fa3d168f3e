import { TransactionApi } from '@/api'
import { TransactionActions } from '@/store'
import { useIO } from '../io/useIO'

export const useTransactionIO = () => {
  const { isIO, runIO } = useIO()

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

  return { isIO, fetchTransactionSecuritiesIO, initTransfersIO }
}
