export { useTransactionIO } from './useTransactionIO'
