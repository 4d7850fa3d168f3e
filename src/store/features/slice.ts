import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'

/** The flags that the app reads. */
export type FeatureName =
  | '2fa-v3'
  | '3rd-party-notification'
  | 'altus-progress-bar'
  | 'altus-progress-bar-new-portfolios'
  | 'crowdfunding-2023-stage-1-v2'
  | 'crowdfunding-2023-stage-2'
  | 'crowdfunding-2023-stage-3-v2'
  | 'editable-dashboard'
  | 'featured-partners-stories-v1'
  | 'flexible-isa'
  | 'fullscreen-stories'
  | 'gia-to-sipp-transfers'
  | 'limit-nominated-bank-change'
  | 'master-feature'
  | 'mobile-tooltips'
  | 'multiple-sipp-providers-transfer'
  | 'new-questionnaire'
  | 'new-referral-system'
  | 'onboarding-progress-bar'
  | 'onfido'
  | 'portfolio-marketplace'
  | 'promocode'
  | 'recovery-codes'
  | 'recurring-payments-release'
  | 'reports-v4'
  | 'second-level-featured-partners'
  | 'security-short-description'
  | 'sipp-default-option'
  | 'support-phone-visible'
  | 'trustpilot-review'
  | 'zero-sipp-fees'

/** Name of a flag -> on or off. */
export type Feature = Record<string, boolean>

interface FeaturesState {
  /** As the platform sent them. */
  items: Feature
  /** Switched on by a developer on this device. */
  localItems: Feature
}

const initialState: FeaturesState = { items: {}, localItems: {} }

const slice = createSlice({
  name: 'features',
  initialState,
  reducers: {
    setFeatures: (state, { payload }: PayloadAction<{ features: Feature }>) => {
      state.items = payload.features
    },
    setLocalFeatures: (state, { payload }: PayloadAction<{ features: Feature }>) => {
      state.localItems = payload.features
    },
  },
})

export const FeatureActions = slice.actions
export const reducer = slice.reducer
