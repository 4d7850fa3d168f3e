export type { AnyClient } from './predicates'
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
} from './predicates'
export {
  getClient,
  getClientStats,
  getISAAllowance,
  getPromocodeStatus,
  getSIPPAllowance,
  getSignUpErrors,
} from './selectors'
export type { SignUpErrors } from './slice'
export { ClientActions, reducer } from './slice'
