export { needsStatement } from './predicates'
export { getBankAccount, getBankAccounts, getNominatedAccount, getTrueLayerAccounts } from './selectors'
export type { BankAccountState } from './slice'
export { BankAccountActions, reducer } from './slice'
