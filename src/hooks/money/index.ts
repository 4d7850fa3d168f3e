export { useMoneyReload } from './useMoneyReload'
export { useWithdrawFunds } from './useWithdrawFunds'
export { getWithdrawal } from './withdrawal'
