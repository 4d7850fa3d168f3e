import { MarketingApi } from '@/api'
import { MarketingActions } from '@/store'
import { useIO } from '../io/useIO'

type ReviewChange = Parameters<typeof MarketingApi.updateReview>[0]

export const useMarketingIO = () => {
  const { isIO, runIO } = useIO()

  /** Whether and where the client has reviewed the app. */
  const fetchReviewIO = () =>
    runIO(MarketingApi.fetchReview, { store: (review) => MarketingActions.setReview({ review }) })

  const updateReviewIO = (fields: ReviewChange) =>
    runIO(() => MarketingApi.updateReview(fields), { thenReload: fetchReviewIO })

  /**
   * The link with which the client can invite friends. Shows no toast for a failure, since the app works without it.
   */
  const fetchReferralCodeIO = () =>
    runIO(MarketingApi.fetchReferralCode, {
      store: (referralCode) => MarketingActions.setReferralCode({ referralCode }),
      showError: false,
    })

  return { isIO, fetchReviewIO, updateReviewIO, fetchReferralCodeIO }
}
