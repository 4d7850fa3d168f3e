/*
 * Loads the review and the referral code, and saves changes to the review, which reach the store
 * before the platform.
 */
import { MarketingApi } from '@/api'
import { getReview, loadReferralCode, loadReview, MarketingActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'

type ReviewChange = Parameters<typeof MarketingApi.updateReview>[0]

export const useMarketingIO = () => {
  const { isIO, runIO, runLoad } = useIO()
  const { dispatch, getState } = useAppStore()

  const fetchReviewIO = () => runLoad(loadReview, undefined)

  /** Known at once, so that an order placed before the platform has answered doesn't lead to the same question. */
  const updateReviewIO = (fields: ReviewChange) => {
    // A time becomes ISO text, so 0 gives "1970-01-01T00:00:00.000Z"; an invalid date throws here,
    // before anything is stored or sent.
    const known = 'last_seen' in fields ? { last_seen: new Date(fields.last_seen).toISOString() } : fields
    // Later spreads win: defaults fill the gaps, the stored review overrides them, and the change
    // overrides both.
    const review = { last_seen: null, left_review: false, ...getReview(getState()), ...known }
    dispatch(MarketingActions.setReview({ review }))
    return runIO(() => MarketingApi.updateReview(fields), { thenReload: fetchReviewIO })
  }

  const fetchReferralCodeIO = () => dispatch(loadReferralCode())

  return { isIO, fetchReviewIO, updateReviewIO, fetchReferralCodeIO }
}
