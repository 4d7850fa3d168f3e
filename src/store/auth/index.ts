export { fetch2FADetailsIO, fetch2FARequestsIO, fetchAuthFactorsIO } from './loaders'
export {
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
} from './selectors'
export type { AuthFactor, AuthState } from './slice'
export { AuthActions, reducer } from './slice'
