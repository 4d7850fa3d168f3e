export { useBaseURL } from './api'
export { useAppRefresh, useAppUpdate } from './app'
export {
  ResendStatus,
  SmsConfirmationState,
  use2FA,
  useAuthIO,
  useLogin,
  useRecoveryCodeIO,
  useSendSmsIO,
  useSmsConfirmation,
} from './auth'
export { useBankAccount, useBankAccountIO, useBankAccountOperationsIO } from './bankAccounts'
export { useBonusIO } from './bonuses'
export { initClientAnalytics, isSigningUp, useClient, useClientIO, useSetup2FA, useSmsSend } from './client'
export { useCompanyIO } from './company'
export {
  useConfirmPhoneIO,
  useContactIO,
  useContactOperations,
  useContactOperationsIO,
  useOnFidoIO,
} from './contacts'
export { useHintIO } from './hints'
export { messageError, useAppDispatch, useAppSelector, useAppStore, useIO } from './io'
export type { AppLock } from './lock'
export { getChangedAgreements, useAppLock } from './lock'
export { useMarketingIO } from './marketing'
export { getLoginRequest, getNotificationData, getPresentation, PushNotificationService } from './push'
export { useReportIO } from './reports'
export { useSignificantControlIO } from './significantControl'
export { useStory, useStoryIO } from './stories'
