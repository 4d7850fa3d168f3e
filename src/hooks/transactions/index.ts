export { TransactionTypes, transactionTypeLabels } from './transactionTypes'
export { useTransactionIO } from './useTransactionIO'
