export { needsStatement } from './predicates'
export {
  areBankAccountsLoaded,
  areTrueLayerAccountsLoaded,
  getBankAccount,
  getBankAccounts,
  getNominatedAccount,
  getTrueLayerAccounts,
} from './selectors'
export { BankAccountActions, reducer } from './slice'
