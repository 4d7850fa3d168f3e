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
export { checkResponse, getErrorBasic, isCached } from './checkResponse'
export { api } from './client/api'
export { foundAnswer, noAnswer } from './client/askingFirst'
export { authApi } from './client/authApi'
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
export { ContentApi } from './outside/ContentApi'
export { HelpCentreApi } from './outside/HelpCentreApi'
export { IdentityDocumentsApi } from './outside/IdentityDocumentsApi'
export type {
  Allowance,
  AssetClass,
  BankRequest,
  BankRequisites,
  Breakdown,
  Client,
  ClientAddress,
  ClientAnswer,
  ClientBankAccount,
  ClientDocument,
  ClientStats,
  Collection,
  CollectionFilter,
  CollectionGroup,
  Company,
  Contact,
  ContributionPoint,
  Country,
  Day,
  Decimal,
  DirectDebitSubscription,
  DraftSliceDetail,
  Equity,
  Frequency,
  HelpCentreArticle,
  IncomePoint,
  IncomeYield,
  ISATransfer,
  ISATransferPrefill,
  ISATransferResult,
  LoginRequest,
  Manage,
  MandateStatus,
  MarketingReview,
  NewMandate,
  NotificationPanel,
  NotificationSetting,
  OnboardingState,
  OnboardingText,
  OpenBankingPayment,
  Options,
  PanelAction,
  PaymentStatus,
  PendingOrder,
  PerformancePoint,
  Period,
  Portfolio,
  PortfolioSecurity,
  Preset,
  PresetLine,
  PresetPerformancePoint,
  Projection,
  PromocodeBonus,
  PushStatus,
  Question,
  QuickStart,
  RecoveryLogin,
  RecoveryPhrase,
  Referral,
  ReferralBonuses,
  Report,
  ReportFormat,
  ReportType,
  Scope,
  Security,
  SecurityHistory,
  SecurityTotalReturns,
  SentCollectionGroup,
  SharingData,
  SIPPTransfer,
  SignificantControl,
  Slice,
  SliceDetail,
  Stats,
  Story,
  TradeEvent,
  Transaction,
  TransactionPage,
  TransferProvider,
  TwoFactorSetup,
  Wrapper,
} from './records'
export { createAccount } from './tokens/createAccount'
export { entry } from './tokens/entry'
export { raiseScope } from './tokens/raiseScope'
export { storeTokens } from './tokens/storeTokens'
export { TokenService } from './tokens/TokenService'
