export {
  getEventId,
  getTransaction,
  getTransactionSecurities,
  getTransactions,
  getTransfers,
} from './selectors'
export { reducer, TransactionActions } from './slice'
