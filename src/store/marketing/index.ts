export { getReferralCode, getReview, isTimeToAppReview, isTimeToTrustPilotReview } from './selectors'
export type { MarketingState, Review } from './slice'
export { MarketingActions, reducer } from './slice'
