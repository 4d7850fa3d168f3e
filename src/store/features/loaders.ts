import { FeaturesApi } from '@/api'
import { createLoader } from '../loader'
import { FeatureActions } from './slice'

export const fetchFeaturesIO = createLoader(() => ({
  call: FeaturesApi.getFeatures,
  store: (features) => FeatureActions.setFeatures({ features }),
}))
