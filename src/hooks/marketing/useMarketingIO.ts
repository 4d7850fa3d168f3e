import { MarketingApi } from '@/api'
import { loadReferralCode, loadReview } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'

type ReviewChange = Parameters<typeof MarketingApi.updateReview>[0]

export const useMarketingIO = () => {
  const { isIO, runIO, runLoad } = useIO()
  const dispatch = useAppDispatch()

  const fetchReviewIO = () => runLoad(loadReview, undefined)

  const updateReviewIO = (fields: ReviewChange) =>
    runIO(() => MarketingApi.updateReview(fields), { thenReload: fetchReviewIO })

  const fetchReferralCodeIO = () => dispatch(loadReferralCode())

  return { isIO, fetchReviewIO, updateReviewIO, fetchReferralCodeIO }
}
