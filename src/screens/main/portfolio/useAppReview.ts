import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { crash, storeReview } from '@/device'
import { useAppStore } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { SystemSheetService, trackReview } from '@/services'
import {
  getFeature,
  getPortfolio,
  isTimeToAppReview,
  isTimeToTrustPilotReview,
  MarketingActions,
} from '@/store'

/** After a payment or an order the client may be asked to rate the app: by the store, else by us, once a month each. */
export const useAppReview = ({ portfolioId, needToRequestReview }: EntitiesRoutes['PortfolioScreen']) => {
  const { dispatch, getState } = useAppStore()
  const navigation = useNavigation()

  const askForReview = useEffectEvent(async () => {
    const portfolio = getPortfolio(getState(), portfolioId)
    const track = (event: string) => trackReview(event, portfolio)
    track('review_trigger')
    // Each request asks only once, also when the client comes back to the page.
    navigation.setParams({ needToRequestReview: false } as never)
    const state = getState()
    if (!isTimeToAppReview(state)) {
      if (!getFeature(state, 'trustpilot-review') || !isTimeToTrustPilotReview(state))
        return track('review_timeout')
      track('review_customer_satisfaction_request')
      return SystemSheetService.present('ReviewSheet', { portfolioId })
    }
    track('review_store_request')
    if (!(await storeReview.isAvailable())) return track('review_store_request_failed')
    await storeReview.request()
    dispatch(MarketingActions.trackLastAppReviewRequestDate())
  })

  useEffect(() => {
    if (needToRequestReview) askForReview().catch(crash.captureException)
  }, [needToRequestReview])
}
