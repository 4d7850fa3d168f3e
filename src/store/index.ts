export type { AppState, AppTheme, OnFido } from './app'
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
  getOnFidoPhoto,
  getRecommendedAppVersion,
  getSkippedAppVersions,
  isFetching,
} from './app'
export type { AuthFactor, AuthState } from './auth'
export {
  AuthActions,
  fetch2FADetailsIO,
  fetch2FARequestsIO,
  fetchAuthFactorsIO,
  get2FAConfirmationData,
  get2FASetupToken,
  getAuthFactors,
  getScope,
  is2FASetupNeeded,
  isAuthorized,
  isFullyAuthorized,
  isLogout,
  setup2FAIO,
} from './auth'
export type { BankAccountState } from './bankAccount'
export {
  BankAccountActions,
  getBankAccount,
  getBankAccounts,
  getNominatedAccount,
  getTrueLayerAccounts,
} from './bankAccount'
export type { ClientSlice, SignUpErrors, StoredAllowances, StoredClient } from './client'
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
} from './client'
export type { CompanyState } from './company'
export { CompanyActions, getCompany } from './company'
export type { ContactState } from './contact'
export { ContactActions, getIdentityVerified, getOwner } from './contact'
export { createAppSelector, getId, getOptionalId, getSecondId, getString } from './createAppSelector'
export type { DictionaryState, HelpCentreArticle, ReferralBonuses } from './dictionary'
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
  getSIPPProviders,
  getSIPPTransfersArticles,
  getYields,
} from './dictionary'
export type { Feature, FeatureName, FeaturesState } from './features'
export { FeatureActions, fetchFeaturesIO, getFeature, getLocalFeatures } from './features'
export type { StoreLinks } from './links'
export { createLoader } from './loader'
export type { MarketingState, Referral, Review } from './marketing'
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
export type { BatchStatus, NetworkCacheEntry, NetworkState } from './network'
export { getCache, getDataLoadedStatus, getIOBatchStatus, getLastFetchedAt, NetworkActions } from './network'
export type { PanelAnswer, PanelState } from './panel'
export { getClientPanels, getPortfolioPanels, PanelActions } from './panel'
export type { ProjectionState } from './projection'
export { getProjection, ProjectionActions } from './projection'
export type {
  AnsweredQuestion,
  AnswerMap,
  Questionnaire,
  QuestionnaireState,
  QuestionnaireType,
} from './questionnaire'
export {
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getQuestionnaire,
  QuestionnaireActions,
} from './questionnaire'
export type { RecurringPaymentState } from './recurringPayment'
export {
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
  RecurringPaymentActions,
} from './recurringPayment'
export type { ReportState } from './report'
export { getReports, getReportTypes, ReportActions } from './report'
export type { Story, StoryFilter, StoryScope, StoryState, StoryStep } from './story'
export {
  fetchCollectionStoriesIO,
  fetchPortfolioCollectionStoriesIO,
  getStories,
  prefetchStoryImages,
  StoryActions,
  toStory,
} from './story'
export type { AppDispatch, AppStore, RootState } from './types'
