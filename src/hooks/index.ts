export { getAnalyticsKey, useAnalytics, useAnalyticsIO } from './analytics'
export { useBaseURL } from './api'
export { useAppRefresh, useAppUpdate, useOnChange, useVisitorRefresh } from './app'
export {
  askToLogOut,
  logout,
  logoutFor,
  ResendStatus,
  SmsConfirmationState,
  unsent,
  use2FA,
  useAuthIO,
  useLogin,
  usePushApprovalIO,
  useRecoveryCodeIO,
  useSendSmsIO,
  useSmsConfirmation,
} from './auth'
export {
  isNominationOpen,
  useBankAccount,
  useBankAccountIO,
  useBankAccountOperationsIO,
  useNominatedAccount,
} from './bankAccounts'
export { useBonusIO } from './bonuses'
export type { CheckState } from './checks'
export { useCheck, useDocumentCheck, useIdentityCheck } from './checks'
export type { NewPassword } from './client'
export { initClientAnalytics, isSigningUp, useClient, useClientIO, useSetup2FA, useSmsSend } from './client'
/** The account's own `useClient` stands above. */
export { isAllowedISA, isAllowedSIPP, useClient as useClientRights } from './clientRights'
export { useCompanyIO } from './company'
export {
  useConfirmPhoneIO,
  useContactIO,
  useContactOperations,
  useContactOperationsIO,
  useOnFidoIO,
} from './contacts'
export { useDevFeatureToggle, useFeatureToggle } from './features'
export type { FilterValue, HoldingFilterValues, HoldingFiltration, HoldingSubject } from './filters'
export { getChoiceName, getSelectedFilterName, hasSelectedFilters, useHoldingFiltration } from './filters'
export { startUnasked, useBackBlocker, useFlowReport, useOnFocus } from './flow'
export { getDashboardTour, useHint } from './hints'
export { useAppDispatch } from './io/useAppDispatch'
export { useAppSelector } from './io/useAppSelector'
export { useAppStore } from './io/useAppStore'
export { useIO } from './io/useIO'
export type { AppLock } from './lock'
export { getChangedAgreements, useAppLock } from './lock'
export { hasReferralLink, isInvitedToRefer, useMarketingIO } from './marketing'
export type { OptionButton } from './money'
export {
  getMoveCandidates,
  getRegularAmount,
  getWithdrawal,
  hasDirectDebit,
  hasOpenBankingPayment,
  hasSavingsPlan,
  offersOpenBanking,
  reachesMinimum,
  savesByOpenBanking,
  useApprovalCheck,
  useFundingButtons,
  useMoneyReload,
  usePortfolioMoney,
  useProjection,
  useWithdrawFunds,
} from './money'
export { useKnown } from './needs'
export type { PanelScope, PanelView } from './notifications'
export { useNotificationIO, useNotificationPanels } from './notifications'
export {
  getOrderRestriction,
  getOrderSecurityId,
  useBeginOrder,
  useEditRestriction,
  usePendingOrderIO,
} from './pendingOrders'
export { askSystem, pickFile, uploadPhoto } from './photos'
export type { Attempt } from './polling'
export { useRetryAction } from './polling'
export type { QuickStartTarget } from './portfolios'
export {
  handOverQuickStart,
  useAllocation,
  useBeginEditing,
  useDraftSecurities,
  useEditWeights,
  usePensionTransferTitle,
  usePortfolio,
  usePortfolioCreate,
  usePortfolioDraftSecurity,
  usePortfolioEventsIO,
  usePortfolioHistoryIO,
  usePortfolioIO,
  usePortfolioMoneyIO,
  usePortfolioOperations,
  usePortfolioOperationsIO,
  usePortfolioPropertiesIO,
  usePortfolioSecuritiesIO,
  usePortfolioSettings,
  usePresetAllocation,
  useReferralBonus,
} from './portfolios'
export type { MadeISATransfer } from './portfolios/useTransferChanges'
export type { Plan } from './projections'
export { defaultTerm, usePlanProjection, useProjections, useRecommendationIO } from './projections'
export { getLoginRequest, getNotificationData, getPresentation, PushNotificationService } from './push'
export type { Pass } from './questionnaire'
export {
  ageCode,
  checkQuestionnaireUpdated,
  getQuestionnaireType,
  isAsked,
  turnoverCode,
  useQuestionnaire,
  useQuestionnaireAnswers,
  useQuestionnaireIO,
} from './questionnaire'
export { useReportIO } from './reports'
export type { PlanMethod } from './savingsPlans'
export {
  describeSavingsPlan,
  getPlans,
  isPlannedAmountOpen,
  useAutoInvestReload,
  useDirectDebitSubscription,
  useDirectDebitSubscriptionIO,
  useOpenBankingPayment,
  useOpenBankingPaymentIO,
  useSavingsPlanIO,
} from './savingsPlans'
export type { Loaded } from './screenData'
export {
  getAnswersKey,
  getPortfolioKey,
  getPresetKey,
  getSecurityKey,
  useFocusFetch,
  useIsDataFetched,
  useLoadEnd,
  useRefreshFetch,
  useRefreshing,
  useRequestFetch,
} from './screenData'
export { useFoundSecurities, useSecurityIO } from './securities'
export { useSignificantControlIO } from './significantControl'
export { useStory, useStoryIO } from './stories'
export { TransactionTypes, transactionTypeLabels, useTransaction, useTransactionIO } from './transactions'
export { usePhoneCodeIO, useSetupEmailIO, useSetupLinkIO } from './twoFactor'
