/*
 * Checks when the two review prompts may appear, with the clock frozen so that the 30-day limit
 * can be tested to the millisecond. Exactly 30 days is still too soon; one millisecond more is
 * enough.
 */
import { createStore } from '../createStore'
import { signOut } from '../forgetting'
import { stateAfter } from '../stateAfter'
import { isTimeToAppReview, isTimeToTrustPilotReview } from './selectors'
import type { Review } from './slice'
import { MarketingActions } from './slice'

const now = Date.parse('2024-06-30T12:00:00Z')
const thirtyDays = 30 * 24 * 3600 * 1000

beforeAll(() => {
  jest.useFakeTimers({ now })
})
afterAll(() => {
  jest.useRealTimers()
})

test("the app store's prompt waits more than 30 days, also for the next client", async () => {
  const askedAgo = async (ms: number) => {
    const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
    store.dispatch(MarketingActions.setLastAppReviewRequestDate(now - ms))
    // Signing out comes after the date is set, so the first expectation on askedAgo holds only if
    // the date outlives the client's session.
    store.dispatch(signOut())
    return store.getState()
  }
  expect(isTimeToAppReview(stateAfter())).toBe(true)
  expect(isTimeToAppReview(await askedAgo(thirtyDays))).toBe(false)
  expect(isTimeToAppReview(await askedAgo(thirtyDays + 1))).toBe(true)
})

// An unreadable date such as "lately" parses to NaN, whose comparison with the pause is false, so
// the client isn't asked.
test.each<[Review, boolean]>([
  [{ left_review: false, last_seen: null }, true],
  [{ left_review: true, last_seen: null }, false],
  [{ left_review: false, last_seen: new Date(now - thirtyDays).toISOString() }, false],
  [{ left_review: false, last_seen: new Date(now - thirtyDays - 1).toISOString() }, true],
  [{ left_review: false, last_seen: 'lately' }, false],
])('after %p the client may be asked again: %p', (review, expected) => {
  expect(isTimeToTrustPilotReview(stateAfter(MarketingActions.setReview({ review })))).toBe(expected)
})
