import { isAvailableAsync, requestReview } from 'expo-store-review'

/** The app store's question for a rating, which the system shows at most a few times a year. */
export const storeReview = { isAvailable: isAvailableAsync, request: requestReview }
