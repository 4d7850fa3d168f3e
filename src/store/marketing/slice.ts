import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { MarketingReview, Referral } from '@/api'

/** Before the first load only `last_seen` and `left_review` are there. */
export type Review = Pick<MarketingReview, 'last_seen' | 'left_review'> & Partial<MarketingReview>

interface MarketingState {
  /** When the app store's own prompt was last shown, in ms since the epoch. */
  lastAppReviewRequestDate?: number
  review?: Review
  referralCode?: Referral
}

const initialState: MarketingState = { review: { last_seen: null, left_review: false } }

const slice = createSlice({
  name: 'marketing',
  initialState,
  reducers: {
    setReview: (state, { payload }: PayloadAction<{ review: Review }>) => {
      state.review = payload.review
    },
    trackLastAppReviewRequestDate: (state) => {
      state.lastAppReviewRequestDate = Date.now()
    },
    setLastAppReviewRequestDate: (state, { payload }: PayloadAction<number>) => {
      state.lastAppReviewRequestDate = payload
    },
    setReferralCode: (state, { payload }: PayloadAction<{ referralCode: Referral }>) => {
      state.referralCode = payload.referralCode
    },
  },
})

export const MarketingActions = slice.actions
export const reducer = slice.reducer
