import type { LoginRequest } from '@/api'
import { is2FAEnabled } from '../client/predicates'
import { getClient } from '../client/selectors'
import type { RootState } from '../types'
import type { AuthFactor } from './slice'

const noRequest: Partial<LoginRequest> = {}
const noFactors: AuthFactor[] = []

export const getScope = ({ auth }: RootState) => auth.scope

export const isAuthorized = ({ auth }: RootState) => Boolean(auth.scope)

// A scope can list several values.
export const isFullyAuthorized = ({ auth }: RootState) => auth.scope.includes('fully_authorised')

export const is2FASetupNeeded = ({ auth }: RootState) => auth.scope.includes('2fa_enable_needed')

/** The login is over. What follows may still be a second factor that the platform insists on. */
export const hasLoggedIn = (state: RootState) => isFullyAuthorized(state) || is2FASetupNeeded(state)

/** The password was right, and the second factor is still to come. */
export const is2FANeeded = ({ auth }: RootState) => auth.scope === '2fa_needed'

/** Where the codes of a login go. */
export const get2FAPhone = ({ auth }: RootState) => auth.phone ?? ''

export const get2FAConfirmationData = ({ auth }: RootState) => auth.confirmation2FAData ?? noRequest

export const get2FASetupToken = ({ auth }: RootState) => auth.setup2FAToken

export const getAuthFactors = ({ auth }: RootState) => auth.auth_factors ?? noFactors

/**
 * Whether a logout may shut the client out for good: the next login would ask an app that is signed in, and nothing
 * else. Factors that aren't known count as none. Those that are known count also when the client's record, which may be
 * older, calls two-factor authentication off.
 */
export const risksLockout = (state: RootState) => {
  const client = getClient(state)
  const factors = getAuthFactors(state)
  const mayBeOn = is2FAEnabled(client) || client.tfa === 'UNSURE' || factors.length > 0
  return mayBeOn && factors.every((factor) => factor === 'PUSH')
}

export const isLogout = ({ auth }: RootState) => auth.isLogout
