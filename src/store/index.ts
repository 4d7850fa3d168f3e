export { loadBreakdown, loadHolding } from './analytics/loaders'
export {
  getAnalysedBalance,
  getDraftHoldingAnalytics,
  getDraftSecuritiesAnalytics,
  getHoldingAnalytics,
  getPortfolioAnalytics,
  getPortfolioEquityTypesAnalytics,
  getPortfolioHoldingsAnalytics,
  getPortfolioRegionsAnalytics,
  getPortfolioSectorsAnalytics,
  getPresetAnalytics,
  getPresetHoldingsAnalytics,
  getPresetRegionsAnalytics,
  getPresetSectorsAnalytics,
  getSecurityAnalytics,
  getSecurityHoldingsAnalytics,
  getSecurityRegionsAnalytics,
  getSecuritySectorsAnalytics,
  hasDraftAnalyticsFailed,
  isBreakdownMissing,
} from './analytics/selectors'
export type { DraftHoldingAnalytics, HoldingAnalytics } from './analytics/slice'
export { AnalyticsActions } from './analytics/slice'
export { isLockDue, trackActivity } from './app/activity'
export { fetchAppVersionsIO } from './app/loaders'
export {
  getAPIDeprecationStatus,
  getAppTheme,
  getBackgroundStatus,
  getFetchingByType,
  getHighlighting,
  getLastRefreshTime,
  getMinimalBuildNumber,
  getOnFido,
  getOnFidoPhoto,
  getRecommendedAppVersion,
  getSkippedAppVersions,
  isFetching,
  isPushSkipping,
} from './app/selectors'
export type { AppState } from './app/slice'
export { AppActions } from './app/slice'
export { fetch2FADetailsIO, fetch2FARequestsIO, fetchAuthFactorsIO } from './auth/loaders'
export {
  get2FAConfirmationData,
  get2FAPhone,
  get2FASetupToken,
  getAuthFactors,
  getScope,
  hasLoggedIn,
  is2FANeeded,
  is2FASetupNeeded,
  isAuthorized,
  isFullyAuthorized,
  isLogout,
  risksLockout,
} from './auth/selectors'
export type { AuthFactor, AuthState } from './auth/slice'
export { AuthActions } from './auth/slice'
export { loadBankAccounts, loadTrueLayerAccounts } from './bankAccount/loaders'
export { needsStatement } from './bankAccount/predicates'
export {
  getBankAccount,
  getBankAccounts,
  getNominatedAccount,
  getTrueLayerAccounts,
} from './bankAccount/selectors'
export { BankAccountActions } from './bankAccount/slice'
export type { StoreBridge } from './bridge'
export { loadAllowances, loadClient, loadClientStats } from './client/loaders'
export type { AnyClient } from './client/predicates'
export {
  is2FAEnabled,
  isClientApproved,
  isClientBusiness,
  isClientCompleted,
  isClientInClosing,
  isClientIndividual,
  isClientNew,
  isClientNotCompleted,
  isClientRegistered,
  isClientRegistering,
  mustSignSIPP,
} from './client/predicates'
export { acceptPromocode, loadPromocodeStatus } from './client/promocode'
export {
  getClient,
  getClientStats,
  getISAAllowance,
  getPromocodeStatus,
  getSIPPAllowance,
  getSignUpErrors,
} from './client/selectors'
export type { SignUpErrors } from './client/slice'
export { ClientActions } from './client/slice'
export { fetchApproval, fetchStanding } from './client/standing'
export { loadCompany } from './company/loaders'
export { getCompany } from './company/selectors'
export { CompanyActions } from './company/slice'
export { loadContacts } from './contact/loaders'
export { getContacts, getIdentityVerified, getOwner } from './contact/selectors'
export { ContactActions } from './contact/slice'
export { createAppSelector } from './createAppSelector'
export { createStore } from './createStore'
export {
  fetchBonusesIO,
  fetchOptionsIO,
  fetchRequisitesIO,
  fetchSIPPTransfersArticlesIO,
  fetchTextsIO,
  fetchTransfersProvidersIO,
  fetchYieldsIO,
} from './dictionary/loaders'
export {
  getBonuses,
  getCountries,
  getCountry,
  getDictionaryValue,
  getISAProviders,
  getRequisites,
  getSIPPProviders,
  getSIPPTransfersArticles,
  getYields,
} from './dictionary/selectors'
export { DictionaryActions } from './dictionary/slice'
export { fetchFeaturesIO } from './features/loaders'
export { getDevFeature, getFeature, getLocalFeatures } from './features/selectors'
export type { Feature, FeatureName } from './features/slice'
export { FeatureActions } from './features/slice'
export { forgetAllAnswers, forgetPageAnswers, signOut } from './forgetting'
export { loadHints } from './hints/loaders'
export { isHintDue, isShownHint } from './hints/selectors'
export { HintActions } from './hints/slice'
export type { Loader, Tell } from './loader'
export { loadReferralCode, loadReview } from './marketing/loaders'
export {
  getReferralCode,
  getReview,
  isTimeToAppReview,
  isTimeToTrustPilotReview,
} from './marketing/selectors'
export type { Review } from './marketing/slice'
export { MarketingActions } from './marketing/slice'
export type { FlowParameters, FlowRequest } from './navigation/parameters'
export {
  getBegunFlows,
  getCurrentEvent,
  getCurrentFlow,
  getCurrentScreen,
  getParameters,
  hasFlowScreen,
  isWithinFlow,
} from './navigation/selectors'
export type { FlowState } from './navigation/slice'
export { NavigationActions } from './navigation/slice'
export type { NeedName, NeedOf } from './needs'
export { getFailureText, isKnown, learn, whenKnown } from './needs'
export {
  dashboardKey,
  getAnalyticsKey,
  getAnswersKey,
  getHoldingKey,
  getOutlineKey,
  getPortfolioKey,
  getPresetKey,
  getSecurityKey,
} from './network/keys'
export {
  getBatchFailures,
  getDataLoadedStatus,
  getFollowedPortfolioIds,
  getIOBatchStatus,
  getLastFetchedAt,
  getShownSince,
  isBatchOutdated,
  isBatchRunning,
} from './network/selectors'
export type { NetworkCacheEntry } from './network/slice'
export { NetworkActions } from './network/slice'
export { loadNotifications } from './notification/loaders'
export { getNotifications, getPromoNotificationsAgreedAtLogin } from './notification/selectors'
export { NotificationActions } from './notification/slice'
export { loadPanels } from './panel/loaders'
export { getClientPanels, getPortfolioPanels, isTransferAwaited } from './panel/selectors'
export { PanelActions } from './panel/slice'
export { loadPendingOrders } from './pendingOrders/loaders'
export {
  getOrdersListedAt,
  getPendingOrder,
  getPendingOrders,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
  isOrderBlocked,
} from './pendingOrders/selectors'
export { PendingOrderActions } from './pendingOrders/slice'
export {
  areSecurityDividendsLoaded,
  getActiveSIPPTransfers,
  getContribution,
  getDraftPortfolio,
  getDraftQuickStart,
  getDraftWeights,
  getISATransferToSign,
  getPortfolioEvents,
  getPortfolioEventsVisible,
  getPortfolioHistory,
  getPortfolioISATransfersProgress,
  getPortfolioOnboardingProgress,
  getPortfolioOutline,
  getPortfolioQuickStart,
  getPortfolioSecurityDividends,
  getPortfolioSecurityEvents,
  getPresetHistory,
  getUnsavedQuickStart,
} from './portfolio/detailSelectors'
export { getAvailableCash } from './portfolio/getAvailableCash'
export type { DescribedPortfolioSecurity } from './portfolio/holdingSelectors'
export {
  getDescribedPortfolioSecurities,
  getPortfolioSecurities,
  getPortfolioSecurity,
  getPortfoliosBySecurity,
} from './portfolio/holdingSelectors'
export {
  describePortfolioKind,
  getPortfolioColor,
  getPortfolioLabel,
  getPortfolioType,
  getPortfolioTypeTile,
} from './portfolio/labels'
export type { OfPortfolio } from './portfolio/loaders'
export {
  fetchPortfolioIO,
  keepPortfolio,
  loadActiveSIPPTransfers,
  loadOnboardingProgress,
  loadOutline,
  loadPortfolioISATransfers,
  loadPortfolioSecurities,
  loadPortfolios,
  loadPresets,
  loadQuickStarts,
} from './portfolio/loaders'
export {
  filterDataByPeriod,
  getStatisticKey,
  PeriodType,
  periodLabels,
  statisticKeys,
} from './portfolio/periods'
export {
  canReceiveTransfer,
  hasPreset,
  hasZeroPreset,
  isActive,
  isCash,
  isClosed,
  isDIY,
  isGIA,
  isHidden,
  isISA,
  isLock,
  isLumpSum,
  isLumpSumPaid,
  isManaged,
  isNew,
  isQuickStartActive,
  isSelfSelected,
  isSIPP,
  isVisible,
  isYearlyReviewTime,
} from './portfolio/predicates'
export {
  getDIYISAPortfolios,
  getDIYPortfolios,
  getETFPortfolios,
  getGIAPortfolios,
  getISAPortfolios,
  getManagedPortfolios,
  getPaymentReference,
  getPortfolio,
  getPortfolioName,
  getPortfolios,
  getPortfolioTitle,
  getPreset,
  getPresets,
  getPresetsByType,
  getRegulatoryTypesPositions,
  getSIPPPortfolios,
  getVisiblePortfolios,
  isUnsupportedPortfolio,
} from './portfolio/selectors'
export { PortfolioActions } from './portfolio/slice'
export { getSortedPortfolioList } from './portfolio/sorting'
export type {
  DraftSecurity,
  PastPerformance,
  PortfolioHistory,
  QuickStartDraft,
  StoredPreset,
} from './portfolio/state'
export { getProjection, hasProjectionFailed } from './projection/selectors'
export { ProjectionActions } from './projection/slice'
export {
  arePortfolioAnswersLoaded,
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getQuestionnaire,
} from './questionnaire/selectors'
export type { QuestionnaireType } from './questionnaire/slice'
export { QuestionnaireActions } from './questionnaire/slice'
export { loadSavingsPlans } from './recurringPayment/loaders'
export {
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
} from './recurringPayment/selectors'
export type { HeldDirectDebit } from './recurringPayment/slice'
export { RecurringPaymentActions } from './recurringPayment/slice'
export { reducers } from './reducers'
export { getReportLoader, loadReportTypes } from './report/loaders'
export { getReports, getReportTypes } from './report/selectors'
export { ReportActions } from './report/slice'
export { fetchCollectionsIO, fetchSecuritiesIO, loadRecentlyViewed } from './securities/loaders'
export { isIndependent } from './securities/providers'
export {
  getCollection,
  getCollectionBySlug,
  getCollectionGroupByCollectionId,
  getCollectionGroupsByLayout,
  getCollections,
  getRecentlyViewed,
  getSecurities,
  getSecuritiesById,
  getSecurity,
  getSecurityCollections,
  getSecurityDetails,
  getSecurityHistory,
  getSecurityProviders,
  getSecurityTotalReturn,
  getSecurityVisibleCollections,
  getVisibleSecurities,
} from './securities/selectors'
export { SecurityActions } from './securities/slice'
export { loadSignificantControls } from './significantControl/loaders'
export { getSignificantControls } from './significantControl/selectors'
export { SignificantControlActions } from './significantControl/slice'
export { stateAfter } from './stateAfter'
export { getStoryGroups } from './story/groups'
export {
  fetchCollectionStoriesIO,
  fetchPortfolioCollectionStoriesIO,
  loadDashboardStories,
} from './story/loaders'
export type { StoryFilter } from './story/selectors'
export { getStories } from './story/selectors'
export type { Story, StoryScope, StoryStep } from './story/slice'
export { StoryActions } from './story/slice'
export { loadHasTransfers, loadTransactionSecurities } from './transaction/loaders'
export {
  getAnsweredPages,
  getEventId,
  getLatestQuery,
  getTransaction,
  getTransactionSecurities,
  getTransactions,
  getTransfers,
  isSameQuery,
} from './transaction/selectors'
export type { TransactionListQuery } from './transaction/slice'
export { TransactionActions } from './transaction/slice'
export type { AppDispatch, AppStore, RootState } from './types'
export { getUnsettledChange } from './unsettledChanges/selectors'
export type { ChangeName, UnsettledChange } from './unsettledChanges/slice'
export { getChangeKey, UnsettledChangeActions } from './unsettledChanges/slice'
