export { needsStatement } from './predicates'
export {
  getBankAccount,
  getBankAccounts,
  getNominatedAccount,
  getTrueLayerAccounts,
} from './selectors'
export { BankAccountActions, reducer } from './slice'
