export { TransactionTypes, transactionTypeLabels } from './transactionTypes'
export { useTransaction } from './useTransaction'
export { useTransactionIO } from './useTransactionIO'
