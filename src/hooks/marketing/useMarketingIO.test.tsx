/*
 * Holds back the platform's answer to a review change and checks that the question counts as
 * answered both before and after that answer arrives.
 */
import { act, renderHook } from '@testing-library/react-native'
import { isTimeToTrustPilotReview, MarketingActions } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useMarketingIO } from './useMarketingIO'

const app = setUpApp()

beforeEach(async () => {
  await app.reset()
  await app.logIn()
})

test.each<[string, Parameters<ReturnType<typeof useMarketingIO>['updateReviewIO']>[0]]>([
  ['put off', { last_seen: Date.now() }],
  ['answered', { left_review: true, review_type: 'TRUSTPILOT' }],
])('a question that was %s is not asked again, however late the answer', async (_, fields) => {
  const isTimeToAsk = () => isTimeToTrustPilotReview(app.store.getState())
  app.store.dispatch(MarketingActions.setReview({ review: { last_seen: null, left_review: false } }))
  const { result } = renderHook(useMarketingIO, { wrapper: withStore(app.store) })
  await app.hold('/marketing/review/')
  // Kept rather than awaited at once, because the request is still held and the check before
  // `release` has to run first.
  let saved: Promise<unknown> | undefined
  act(() => {
    saved = result.current.updateReviewIO(fields)
  })
  expect(isTimeToAsk()).toBe(false)
  // Waiting for `saved` too lets the second check see the store after the save has settled.
  await act(() => app.release().then(() => saved))
  expect(isTimeToAsk()).toBe(false)
})
