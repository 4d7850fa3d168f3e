import { requireOptionalNativeModule } from 'expo'

interface NativeStoreReview {
  isAvailableAsync: () => Promise<boolean>
  requestReview: () => Promise<void>
}

/** Absent in builds without the store's own prompt. */
const native = requireOptionalNativeModule<NativeStoreReview>('ExpoStoreReview')

/** The app store's question for a rating, which the system shows at most a few times a year. */
export const storeReview = {
  isAvailable: async () => (await native?.isAvailableAsync()) ?? false,
  request: async () => {
    await native?.requestReview()
  },
}
