export { useBankAccount } from './useBankAccount'
export { useBankAccountIO } from './useBankAccountIO'
export { useBankAccountOperationsIO } from './useBankAccountOperationsIO'
