export {
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
} from './selectors'
export { RecurringPaymentActions, reducer } from './slice'
