import { MarketingApi } from '@/api'
import { createLoader } from '../loader'
import { MarketingActions } from './slice'

/** Whether and where the client has reviewed the app. */
export const loadReview = createLoader(() => ({
  call: MarketingApi.fetchReview,
  store: (review) => MarketingActions.setReview({ review }),
}))

/** The link with which the client can invite friends. */
export const loadReferralCode = createLoader(() => ({
  call: MarketingApi.fetchReferralCode,
  store: (referralCode) => MarketingActions.setReferralCode({ referralCode }),
  isMinor: true,
}))
