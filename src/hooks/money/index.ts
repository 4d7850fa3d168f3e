export { getMoveCandidates } from './cashMoves'
export {
  getRegularAmount,
  hasDirectDebit,
  hasOpenBankingPayment,
  hasSavingsPlan,
  offersOpenBanking,
  reachesMinimum,
  savesByOpenBanking,
} from './fundingRules'
export { useApprovalCheck } from './useApprovalCheck'
export type { OptionButton } from './useFundingButtons'
export { useFundingButtons } from './useFundingButtons'
export { useMoneyReload } from './useMoneyReload'
export { usePortfolioMoney } from './usePortfolioMoney'
export { useProjection } from './useProjection'
export { useWithdrawFunds } from './useWithdrawFunds'
export { getWithdrawal } from './withdrawal'
