import { api } from '../client/api'
import type { MarketingReview, Referral } from '../records/client'

type ReviewChange =
  | { left_review: true; review_type: 'TRUSTPILOT' | 'ZENDESK' }
  /** Milliseconds since 1970. */
  | { last_seen: number }

export const MarketingApi = {
  fetchReview: () => api.maybeEmpty.get<MarketingReview>('/marketing/review/'),
  updateReview: (fields: ReviewChange) => api.patch('/marketing/review/', fields),
  fetchReferralCode: () => api.maybeEmpty.get<Referral>('/marketing/referrals/share-link-data/'),
}
