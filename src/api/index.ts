export type { ApiResponse } from './ApiResponse'
export { attempt, attemptCall } from './attempt'
export type { HoldingKind } from './calls/AnalyticsApi'
export { AnalyticsApi } from './calls/AnalyticsApi'
export { Auth2FAApi } from './calls/Auth2FAApi'
export { AuthApi } from './calls/AuthApi'
export { BankAccountsApi } from './calls/BankAccountsApi'
export { BonusApi } from './calls/BonusApi'
export type { ClientChanges, SignUp } from './calls/ClientApi'
export { ClientApi } from './calls/ClientApi'
export { CompanyApi } from './calls/CompanyApi'
export { ContactApi } from './calls/ContactApi'
export { DictionaryApi } from './calls/DictionaryApi'
export { FeaturesApi } from './calls/FeaturesApi'
export { fetchAppVersions } from './calls/fetchAppVersions'
export { HintApi } from './calls/HintApi'
export { MarketingApi } from './calls/MarketingApi'
export type { PanelQuery } from './calls/NotificationApi'
export { NotificationApi } from './calls/NotificationApi'
export type { NewOrder } from './calls/PendingOrdersApi'
export { PendingOrdersApi } from './calls/PendingOrdersApi'
export { PortfolioApi } from './calls/PortfolioApi'
export type { FoundAddress } from './calls/PostcodesApi'
export { PostcodesApi } from './calls/PostcodesApi'
export { ProjectionsApi } from './calls/ProjectionsApi'
export type {
  DisplaySettings,
  ISATransferForm,
  PortfolioChanges,
  PortfolioType,
  SharingChanges,
  SIPPTransferForm,
} from './calls/portfolioForms'
export { QuestionnaireApi } from './calls/QuestionnaireApi'
export type { DirectDebitFields, OpenBankingFields } from './calls/RecurringPaymentApi'
export { RecurringPaymentApi } from './calls/RecurringPaymentApi'
export { ReportApi } from './calls/ReportApi'
export type { SecurityFilters, SecurityOrdering, SecurityQuery } from './calls/SecuritiesApi'
export { SecuritiesApi } from './calls/SecuritiesApi'
export { SignificantControlApi } from './calls/SignificantControlApi'
export type { TransactionQuery } from './calls/TransactionApi'
export { TransactionApi } from './calls/TransactionApi'
export { checkIOResponse, isSilentFailure } from './checkIOResponse'
export { checkResponse, getErrorBasic, isAnswer, isCached, namesError, showFailure } from './checkResponse'
export { api } from './client/api'
export { foundAnswer, noAnswer } from './client/askingFirst'
export { authApi } from './client/authApi'
export { areLoadsWaiting } from './client/turns'
export { underWay } from './client/underWay'
export {
  defaultErrorMessage,
  forgotten,
  getAPIError,
  getErrorMessageByCode,
  getResponseError,
  isPlatformRefusal,
  isRefusal,
  isVerdict,
  noteUnanswered,
  unusable,
} from './errors'
export type { ApiError, IOResult } from './IOResult'
export type { LoadWatch } from './loadNews'
export { noteLoaded, noteReturn, watchLoad } from './loadNews'
export { ContentApi } from './outside/ContentApi'
export { HelpCentreApi } from './outside/HelpCentreApi'
export { IdentityDocumentsApi } from './outside/IdentityDocumentsApi'
export type {
  Allowance,
  Client,
  ClientAddress,
  ClientStats,
  Company,
  Contact,
  ISATransferPrefill,
  LoginRequest,
  MarketingReview,
  PromocodeBonus,
  Referral,
  SignificantControl,
} from './records/client'
export type { AssetClass, Day, Decimal, Frequency, Manage, Period, Stats, Wrapper } from './records/common'
export type {
  ClientDocument,
  Country,
  HelpCentreArticle,
  NotificationPanel,
  NotificationSetting,
  OnboardingText,
  Options,
  PanelAction,
  ReferralBonuses,
  Report,
  ReportFormat,
  ReportType,
  Story,
  TransferProvider,
} from './records/content'
export type {
  BankRequest,
  BankRequisites,
  ClientBankAccount,
  DirectDebitSubscription,
  MandateStatus,
  NewMandate,
  OpenBankingPayment,
  PaymentStatus,
  PendingOrder,
  Transaction,
  TransactionPage,
} from './records/money'
export type {
  ClientAnswer,
  ContributionPoint,
  IncomePoint,
  ISATransfer,
  ISATransferResult,
  OnboardingState,
  PerformancePoint,
  Portfolio,
  PortfolioSecurity,
  Preset,
  PresetLine,
  PresetPerformancePoint,
  Projection,
  Question,
  QuickStart,
  SIPPTransfer,
  TradeEvent,
} from './records/portfolio'
export type {
  Breakdown,
  Collection,
  CollectionFilter,
  CollectionGroup,
  DraftSliceDetail,
  Equity,
  Security,
  SecurityHistory,
  SecurityTotalReturns,
  SentCollectionGroup,
  SharingData,
  Slice,
  SliceDetail,
} from './records/securities'
export type { PushStatus, RecoveryLogin, RecoveryPhrase, Scope, TwoFactorSetup } from './records/twoFactor'
export { createAccount } from './tokens/createAccount'
export { entry } from './tokens/entry'
export { raiseScope } from './tokens/raiseScope'
export { storeTokens } from './tokens/storeTokens'
export { TokenService } from './tokens/TokenService'
