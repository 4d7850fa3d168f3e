export { getReferralCode, getReview, isTimeToAppReview, isTimeToTrustPilotReview } from './selectors'
export type { MarketingState, Referral, Review } from './slice'
export { MarketingActions, reducer } from './slice'
