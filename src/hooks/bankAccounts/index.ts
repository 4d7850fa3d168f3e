export { useBankAccount } from './useBankAccount'
export { isNominationOpen, useBankAccountIO } from './useBankAccountIO'
export { useBankAccountOperationsIO } from './useBankAccountOperationsIO'
export { useNominatedAccount } from './useNominatedAccount'
