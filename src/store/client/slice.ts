import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Allowance, Client, ClientStats } from '@/api'

/** The platform's record; before the first load it says "a new client" and nothing more. */
export type StoredClient = Omit<Client, 'id' | 'type' | 'tfa'> & {
  id: Client['id'] | null
  type: Client['type'] | null
  /** "UNSURE" from when it is being switched on until the platform has told of it. */
  tfa?: Client['tfa'] | 'UNSURE'
}

/** The body of a refused sign-up: field -> messages. */
export interface SignUpErrors {
  email?: string[]
  [field: string]: unknown
}

interface StoredAllowances {
  isa: Allowance | null
  sipp: Allowance | null
}

interface ClientSlice {
  content: StoredClient
  stats: Partial<ClientStats>
  /** Of the current tax year. */
  allowances: StoredAllowances
  promocodeStatus?: string
  apiStatus: { error: string; errorDetails: SignUpErrors; fetching: boolean }
}

interface Failure {
  error: string
  problem?: string
  errorDetails?: SignUpErrors
}

const initialState: ClientSlice = {
  content: {
    id: null,
    email: null,
    phone: null,
    type: null,
    reference: null,
    state: 'NEW',
    tfa: 'DISABLED',
    agreed_with_terms: 1,
    agreed_with_risk_disclosure: 1,
    agreed_with_privacy_policy: 1,
    should_sign_isa_declaration: true,
    agreed_with_sipp_declaration: null,
    wealth_source: null,
    other_wealth_source: null,
    employment_status: null,
    third_party_notification_email: null,
    third_party_notification_email_enabled_date: null,
    avatar: null,
    impact: {},
    isa_transfer_prefilled_data: {},
  },
  stats: {},
  allowances: { isa: null, sipp: null },
  apiStatus: { error: '', errorDetails: {}, fetching: false },
}

const slice = createSlice({
  name: 'client',
  initialState,
  reducers: {
    setClient: (state, { payload }: PayloadAction<{ client: StoredClient }>) => {
      state.content = payload.client
    },
    setTwoFactor: (state, { payload }: PayloadAction<{ state: StoredClient['tfa'] }>) => {
      state.content.tfa = payload.state
    },
    setDeclarationSigned: (
      state,
      { payload }: PayloadAction<{ declaration: 'ISA' | 'SIPP'; time: string }>,
    ) => {
      if (payload.declaration === 'ISA') state.content.should_sign_isa_declaration = false
      else state.content.agreed_with_sipp_declaration = payload.time
    },
    removeISATransferPrefill: (state) => {
      state.content.isa_transfer_prefilled_data = {}
    },
    // A field that a later answer leaves out keeps its value.
    setClientStats: (state, { payload }: PayloadAction<{ stats: Partial<ClientStats> }>) => {
      state.stats = { ...state.stats, ...payload.stats }
    },
    setClientAllowances: (state, { payload }: PayloadAction<{ allowances: StoredAllowances }>) => {
      state.allowances = payload.allowances
    },
    setClientAvatar: (state, { payload }: PayloadAction<{ avatar: string | null }>) => {
      state.content.avatar = payload.avatar
    },
    setClientEmail: (state, { payload }: PayloadAction<{ email: string }>) => {
      state.content.email = payload.email
    },
    setPromocodeStatus: (state, { payload }: PayloadAction<{ promocodeStatus?: string }>) => {
      state.promocodeStatus = payload.promocodeStatus
    },
    apiFailed: (state, { payload }: PayloadAction<Failure>) => {
      const { error, errorDetails = {} } = payload
      state.apiStatus = { error, errorDetails, fetching: false }
    },
    resetApiErrors: (state) => {
      state.apiStatus.errorDetails = {}
    },
  },
})

export const ClientActions = slice.actions
export const reducer = slice.reducer
