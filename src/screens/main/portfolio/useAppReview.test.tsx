import { NavigationContext } from '@react-navigation/native'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ComponentProps, PropsWithChildren } from 'react'
import { storeReview } from '@/device'
import { AnalyticService } from '@/services'
import { createStore, isTimeToAppReview, MarketingActions, PortfolioActions } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { useAppReview } from './useAppReview'

const setParams = jest.fn()
const navigation = { setParams } as unknown as ComponentProps<typeof NavigationContext>['value']

const trackEvent = jest.spyOn(AnalyticService, 'trackEvent').mockImplementation()
const request = jest.spyOn(storeReview, 'request').mockResolvedValue()
const isAvailable = jest.spyOn(storeReview, 'isAvailable')

beforeEach(() => jest.clearAllMocks())

const month = 30 * 24 * 60 * 60 * 1000

test.each([
  ['is asked', undefined, true, 'review_store_request', 1, false],
  ['is asked a month later', Date.now() - month - 1000, true, 'review_store_request', 1, false],
  ['is left alone for a month', Date.now() - month + 60_000, true, 'review_timeout', 0, false],
  ['can be asked again where there is no store', undefined, false, 'review_store_request_failed', 0, true],
])('who has placed an order %s', async (_, lastTime, hasStore, lastEvent, requests, isTimeAfterwards) => {
  const { store } = await createStore()
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio()] }))
  if (lastTime) store.dispatch(MarketingActions.setLastAppReviewRequestDate(lastTime))
  isAvailable.mockResolvedValue(hasStore)
  const WithStore = withStore(store)
  const wrapper = ({ children }: PropsWithChildren) => (
    <WithStore>
      <NavigationContext value={navigation}>{children}</NavigationContext>
    </WithStore>
  )
  renderHook(() => useAppReview({ portfolioId: 12, needToRequestReview: true }), { wrapper })
  const details = { manage_type: 'DIY', regulatory_type: 'GIA', preset: null }
  await waitFor(() => expect(trackEvent).toHaveBeenLastCalledWith(lastEvent, details))
  expect(setParams).toHaveBeenCalledWith({ needToRequestReview: false })
  await waitFor(() => expect(isTimeToAppReview(store.getState())).toBe(isTimeAfterwards))
  expect(request.mock.calls.length > 0).toBe(requests > 0)
})
