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
export { messageError, useAppDispatch, useAppSelector, useAppStore, useIO } from './io'
