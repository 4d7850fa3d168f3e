import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'

type AppTheme = 'light' | 'dark' | 'system'

interface OnFido {
  /** The identity service's short-lived upload token; never stored. */
  token?: string | null
  documentType?: string | null
}

/** Times are milliseconds since the epoch. */
export interface AppState {
  lastActivityTime?: number
  /** A change of it starts the data refresh. */
  lastRefreshTime?: number
  isPushSkipping?: true
  pushPermissionsStatus?: string
  /** Absent until the client has answered the offer. */
  isBiometricEnabled?: boolean
  isLocked: boolean
  /** A passcode must be set up. */
  isSetupPin: boolean
  isBackground: boolean
  /** An update has been downloaded and can be installed. */
  isManualUpdatingEnabled: boolean
  /** A developer's own address of the platform. */
  baseURL?: string
  /** The publishing time of the update that was downloaded last. */
  updateTime?: string
  minimalBuildNumber?: string | number
  isAPIVersionDeprecated: boolean
  skippedUpdateVersions?: string[]
  recommendedAppVersion?: string
  onFido?: OnFido
  /** Document type -> side -> address of the photo on this device. */
  onFidoPhotos?: Record<string, Record<string, string>>
  appTheme?: AppTheme
  /** Id of the element that flashes once; empty when none. */
  highlighting: string
  /** Group of requests -> which of them run. */
  io?: Record<string, { fetching: Record<string, boolean> }>
}

/** Milliseconds after a refresh of the data during which only a forced one runs. */
export const refreshTimeout = 120_000

/** A refresh that lies ahead says that the clock was turned back: it may be long ago. */
const isRefreshDue = (lastRefreshTime: number) => {
  const age = Date.now() - lastRefreshTime
  return age < 0 || age >= refreshTimeout
}

const initialState: AppState = {
  isLocked: false,
  isSetupPin: false,
  isBackground: false,
  isManualUpdatingEnabled: false,
  isAPIVersionDeprecated: false,
  onFido: {},
  onFidoPhotos: {},
  appTheme: 'system',
  highlighting: '',
}

const slice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    /** This also ends a lock that is due, which only an unlock may do. Screens dispatch `trackActivity()` instead. */
    trackLastActivityTime: (state) => {
      state.lastActivityTime = Date.now()
    },
    lock: (state) => {
      state.isLocked = true
    },
    unlock: (state) => {
      state.isLocked = false
    },
    refresh: (state, { payload }: PayloadAction<{ isForced: boolean }>) => {
      const { lastRefreshTime } = state
      if (!lastRefreshTime || payload.isForced || isRefreshDue(lastRefreshTime))
        state.lastRefreshTime = Date.now()
    },
    setPinSetup: (state, { payload }: PayloadAction<boolean>) => {
      state.isSetupPin = payload
    },
    setIsBiometricEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.isBiometricEnabled = payload
    },
    setBackground: (state, { payload }: PayloadAction<boolean>) => {
      state.isBackground = payload
    },
    setPushNotificationSkip: (state) => {
      state.isPushSkipping = true
    },
    setPushPermissionsStatus: (state, { payload }: PayloadAction<string>) => {
      state.pushPermissionsStatus = payload
    },
    setBaseURL: (state, { payload }: PayloadAction<string | undefined>) => {
      state.baseURL = payload
    },
    setIsManualUpdatingEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.isManualUpdatingEnabled = payload
    },
    setUpdateTime: (state, { payload }: PayloadAction<{ time?: string }>) => {
      state.updateTime = payload.time
    },
    setOnFido: (state, { payload }: PayloadAction<OnFido>) => {
      state.onFido = payload
    },
    setOnFidoPhoto: (state, { payload }: PayloadAction<{ side: string; type: string; uri: string }>) => {
      const { side, type, uri } = payload
      state.onFidoPhotos = { ...state.onFidoPhotos, [type]: { ...state.onFidoPhotos?.[type], [side]: uri } }
    },
    setAppTheme: (state, { payload }: PayloadAction<AppTheme>) => {
      state.appTheme = payload
    },
    highlight: (state, { payload }: PayloadAction<{ highlightId: string }>) => {
      state.highlighting = payload.highlightId
    },
    setMinimalBuildNumber: (state, { payload }: PayloadAction<{ minimalBuildNumber?: string | number }>) => {
      state.minimalBuildNumber = payload.minimalBuildNumber
    },
    setAPIVersionDeprecated: (state, { payload }: PayloadAction<{ deprecated: boolean }>) => {
      state.isAPIVersionDeprecated = payload.deprecated
    },
    setSkippedAppVersion: (state, { payload }: PayloadAction<{ version: string }>) => {
      state.skippedUpdateVersions = [...(state.skippedUpdateVersions ?? []), payload.version]
    },
    setRecommendedAppVersion: (state, { payload }: PayloadAction<{ version?: string }>) => {
      state.recommendedAppVersion = payload.version
    },
  },
})

export const AppActions = slice.actions
export const reducer = slice.reducer
