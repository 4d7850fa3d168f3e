export {
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
} from './selectors'
export type { RecurringPaymentState } from './slice'
export { RecurringPaymentActions, reducer } from './slice'
