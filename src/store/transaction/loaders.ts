import { TransactionApi } from '@/api'
import { createLoader } from '../loader'
import { TransactionActions } from './slice'

/** Only finds out whether ETFs were ever moved. */
export const loadHasTransfers = createLoader(() => ({
  call: () => TransactionApi.fetchTransfers({}),
  pick: ({ items }) => items,
  store: (items) => TransactionActions.setHasTransfers(items.length > 0),
}))

/** The ETFs that occur in the client's transactions. */
export const loadTransactionSecurities = createLoader(() => ({
  call: TransactionApi.fetchTransactionSecurities,
  store: (securities) => TransactionActions.setTransactionSecurities({ securities }),
}))
