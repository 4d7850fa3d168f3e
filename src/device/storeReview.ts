import { isAvailableAsync, requestReview } from 'expo-store-review'
import { scenes } from './scenes'

/** The app store's question for a rating, which the system shows at most a few times a year. */
export const storeReview = {
  isAvailable: isAvailableAsync,
  request: () => {
    // An iPhone doesn't tell when the question has gone.
    scenes.lookAway()
    return requestReview()
  },
}
