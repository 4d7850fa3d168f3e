import type { RootState } from '../types'

/** 30 days. */
const pause = 2_592_000_000

const isLongAgo = (time: number) => Date.now() - time > pause

export const getReview = ({ marketing }: RootState) => marketing.review

export const getReferralCode = ({ marketing }: RootState) => marketing.referralCode

/** The app store's own prompt may be shown. */
export const isTimeToAppReview = ({ marketing: { lastAppReviewRequestDate } }: RootState) =>
  lastAppReviewRequestDate === undefined || isLongAgo(lastAppReviewRequestDate)

/** The client may be asked how satisfied they are. */
export const isTimeToTrustPilotReview = ({ marketing: { review } }: RootState) => {
  if (!review || review.left_review) return false
  const { last_seen } = review
  return last_seen === null || last_seen === undefined || isLongAgo(Date.parse(last_seen))
}
