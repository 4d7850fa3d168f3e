export type { DraftHoldingAnalytics, HoldingAnalytics } from './analytics'
export {
  AnalyticsActions,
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
} from './analytics'
export type { AppState } from './app'
export {
  AppActions,
  fetchAppVersionsIO,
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
  isLockDue,
  isPushSkipping,
  trackActivity,
} from './app'
export type { AuthFactor, AuthState } from './auth'
export {
  AuthActions,
  fetch2FADetailsIO,
  fetch2FARequestsIO,
  fetchAuthFactorsIO,
  get2FAConfirmationData,
  get2FAPhone,
  get2FASetupToken,
  getAuthFactors,
  getScope,
  is2FANeeded,
  is2FASetupNeeded,
  isAuthorized,
  isFullyAuthorized,
  isLogout,
} from './auth'
export {
  BankAccountActions,
  getBankAccount,
  getBankAccounts,
  getNominatedAccount,
  getTrueLayerAccounts,
  needsStatement,
} from './bankAccount'
export { loadBankAccounts, loadTrueLayerAccounts } from './bankAccount/loaders'
export type { AnyClient, SignUpErrors } from './client'
export {
  ClientActions,
  getClient,
  getClientStats,
  getISAAllowance,
  getPromocodeStatus,
  getSIPPAllowance,
  getSignUpErrors,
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
} from './client'
export { loadAllowances, loadClient, loadClientStats } from './client/loaders'
export { CompanyActions, getCompany } from './company'
export { loadCompany } from './company/loaders'
export { ContactActions, getContacts, getFirstContact, getIdentityVerified, getOwner } from './contact'
export { loadContacts } from './contact/loaders'
export { createAppSelector } from './createAppSelector'
export { createStore } from './createStore'
export {
  DictionaryActions,
  fetchBonusesIO,
  fetchOptionsIO,
  fetchRequisitesIO,
  fetchSIPPTransfersArticlesIO,
  fetchTextsIO,
  fetchTransfersProvidersIO,
  fetchYieldsIO,
  getBonuses,
  getCountries,
  getCountry,
  getDictionaryValue,
  getISAProviders,
  getRequisites,
  getSIPPProviders,
  getSIPPTransfersArticles,
  getYields,
} from './dictionary'
export type { Feature, FeatureName } from './features'
export { FeatureActions, fetchFeaturesIO, getDevFeature, getFeature, getLocalFeatures } from './features'
export { forgetAllAnswers, forgetPageAnswers, signOut } from './forgetting'
export { HintActions, isHintDue, isShownHint } from './hints'
export { loadHints } from './hints/loaders'
export type { StoreLinks } from './links'
export type { Loader } from './loader'
export type { Review } from './marketing'
export {
  getReferralCode,
  getReview,
  isTimeToAppReview,
  isTimeToTrustPilotReview,
  MarketingActions,
} from './marketing'
export type { FlowParameters, FlowRequest, FlowState } from './navigation'
export {
  getCurrentEvent,
  getCurrentFlow,
  getCurrentScreen,
  getParameters,
  NavigationActions,
} from './navigation'
export type { NeedName, NeedOf } from './needs'
export { isKnown, learn, whenKnown } from './needs'
export type { NetworkCacheEntry } from './network'
export {
  getBatchFailures,
  getDataLoadedStatus,
  getIOBatchStatus,
  getLastFetchedAt,
  isBatchOutdated,
  isBatchRunning,
  NetworkActions,
} from './network'
export { getNotifications, getPromoNotificationsAgreedAtLogin, NotificationActions } from './notification'
export { loadNotifications } from './notification/loaders'
export type { ChangeName, OpenChange } from './openChanges'
export { getChangeKey, getOpenChange, OpenChangeActions } from './openChanges'
export { getClientPanels, getPortfolioPanels, PanelActions } from './panel'
export {
  getPendingOrder,
  getPendingOrders,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
  isOrderBlocked,
  PendingOrderActions,
} from './pendingOrders'
export { loadPendingOrders } from './pendingOrders/loaders'
export type {
  DescribedPortfolioSecurity,
  DraftSecurity,
  PastPerformance,
  PortfolioHistory,
  QuickStartDraft,
  StoredPreset,
} from './portfolio'
export {
  areSecurityDividendsLoaded,
  describePortfolioKind,
  fetchPortfolioIO,
  filterDataByPeriod,
  getActiveSIPPTransfers,
  getAvailableCash,
  getContribution,
  getDescribedPortfolioSecurities,
  getDIYISAPortfolios,
  getDIYPortfolios,
  getDraftPortfolio,
  getDraftQuickStart,
  getDraftWeights,
  getETFPortfolios,
  getGIAPortfolios,
  getISAPortfolios,
  getISATransferToSign,
  getManagedPortfolios,
  getPortfolio,
  getPortfolioColor,
  getPortfolioEvents,
  getPortfolioEventsVisible,
  getPortfolioHistory,
  getPortfolioISATransfersProgress,
  getPortfolioLabel,
  getPortfolioName,
  getPortfolioOnboardingProgress,
  getPortfolioQuickStart,
  getPortfolioSecurities,
  getPortfolioSecurity,
  getPortfolioSecurityDividends,
  getPortfolioSecurityEvents,
  getPortfolios,
  getPortfoliosBySecurity,
  getPortfolioTitle,
  getPortfolioType,
  getPortfolioTypeTile,
  getPreset,
  getPresetHistory,
  getPresets,
  getPresetsByType,
  getQuickStarts,
  getRegulatoryTypesPositions,
  getSIPPPortfolios,
  getSortedPortfolioList,
  getStatisticKey,
  getVisiblePortfolios,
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
  isManaged,
  isNew,
  isQuickStartActive,
  isSelfSelected,
  isSIPP,
  isVisible,
  isYearlyReviewTime,
  PeriodType,
  PortfolioActions,
  periodLabels,
  statisticKeys,
} from './portfolio'
export {
  loadActiveSIPPTransfers,
  loadPortfolioISATransfers,
  loadPortfolioSecurities,
  loadPortfolios,
  loadPresets,
  loadQuickStarts,
} from './portfolio/loaders'
export { getProjection, hasProjectionFailed, ProjectionActions } from './projection'
export type { QuestionnaireType } from './questionnaire'
export {
  arePortfolioAnswersLoaded,
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getQuestionnaire,
  QuestionnaireActions,
} from './questionnaire'
export {
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
  RecurringPaymentActions,
} from './recurringPayment'
export { loadSavingsPlans } from './recurringPayment/loaders'
export { reducers } from './reducers'
export { getReports, getReportTypes, ReportActions } from './report'
export { loadReportTypes } from './report/loaders'
export {
  fetchCollectionsIO,
  fetchSecuritiesIO,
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
  isIndependent,
  SecurityActions,
} from './securities'
export { getSignificantControls, SignificantControlActions } from './significantControl'
export { loadSignificantControls } from './significantControl/loaders'
export { stateAfter } from './stateAfter'
export type { Story, StoryFilter, StoryScope, StoryStep } from './story'
export {
  fetchCollectionStoriesIO,
  fetchPortfolioCollectionStoriesIO,
  getStories,
  prefetchStoryImages,
  StoryActions,
  toStory,
} from './story'
export {
  getAnsweredPages,
  getEventId,
  getLatestQuery,
  getTransaction,
  getTransactionSecurities,
  getTransactions,
  getTransfers,
  isSameQuery,
  TransactionActions,
} from './transaction'
export { loadHasTransfers } from './transaction/loaders'
export type { AppDispatch, AppStore, RootState } from './types'
