export { getReferralCode, getReview, isTimeToAppReview, isTimeToTrustPilotReview } from './selectors'
export type { Review } from './slice'
export { MarketingActions, reducer } from './slice'
