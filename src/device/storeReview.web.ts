import type { storeReview as phone } from './storeReview'
import { testSwitches } from './testSwitches'

/** Browsers have no app store, unless a test switches one on. */
export const storeReview: typeof phone = {
  isAvailable: async () => Boolean(testSwitches.hasStoreReview),
  request: async () => {},
}
