import type { storeReview as phone } from './storeReview'

/** Browsers have no app store. */
export const storeReview: typeof phone = { isAvailable: async () => false, request: async () => {} }
