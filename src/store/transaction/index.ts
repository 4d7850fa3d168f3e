export {
  getAnsweredPages,
  getEventId,
  getLatestQuery,
  getTransaction,
  getTransactionSecurities,
  getTransactions,
  getTransfers,
  isSameQuery,
} from './selectors'
export { reducer, TransactionActions } from './slice'
