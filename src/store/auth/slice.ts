import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { LoginRequest } from '@/api'

export type AuthFactor = 'PUSH' | 'SMS' | 'RECOVERY_CODE'

export interface AuthState {
  /** How far the client is signed in, such as "fully_authorised"; empty when signed out. */
  scope: string
  refreshing: boolean
  /** The platform refused to renew the tokens: the app signs out. */
  isLogout: boolean
  /** Login requests answered on this device -> when, in ms since the epoch. */
  confirmationTokens: Record<string, number>
  /** The login request that waits for an answer; without a token when none does. */
  confirmation2FAData?: Partial<LoginRequest>
  /** From a set-up link; never stored. */
  setup2FAToken?: string
  phone?: string
  phone_verified?: boolean
  /** In the platform's order. */
  auth_factors?: AuthFactor[]
}

const answersKeptFor = 1_800_000

const initialState: AuthState = { scope: '', refreshing: false, isLogout: false, confirmationTokens: {} }

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    loginSuccess: (state, { payload }: PayloadAction<{ scope: string }>) => {
      state.scope = payload.scope
    },
    logout: (state) => {
      state.isLogout = true
    },
    expire2FATokens: (state) => {
      const oldest = Date.now() - answersKeptFor
      for (const [token, answeredAt] of Object.entries(state.confirmationTokens))
        if (answeredAt <= oldest) delete state.confirmationTokens[token]
    },
    handle2FAToken: (state, { payload }: PayloadAction<{ token: string }>) => {
      state.confirmationTokens[payload.token] = Date.now()
    },
    set2FAConfirmationData: (state, { payload }: PayloadAction<{ data?: Partial<LoginRequest> }>) => {
      state.confirmation2FAData = payload.data
    },
    set2FASetupToken: (state, { payload }: PayloadAction<{ token?: string }>) => {
      state.setup2FAToken = payload.token
    },
    set2FADetails: (state, { payload }: PayloadAction<{ phone?: string; phone_verified?: boolean }>) => {
      state.phone = payload.phone
      state.phone_verified = payload.phone_verified
    },
    setAuthFactors: (state, { payload }: PayloadAction<{ authFactors?: AuthFactor[] }>) => {
      state.auth_factors = payload.authFactors
    },
    /** One that has just been set up. With a list that isn't known yet, it comes with the others. */
    addAuthFactor: ({ auth_factors }, { payload }: PayloadAction<AuthFactor>) => {
      if (auth_factors && !auth_factors.includes(payload)) auth_factors.push(payload)
    },
  },
})

export const AuthActions = slice.actions
export const reducer = slice.reducer
