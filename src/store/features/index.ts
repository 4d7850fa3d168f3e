export { fetchFeaturesIO } from './loaders'
export { getDevFeature, getFeature, getLocalFeatures } from './selectors'
export type { Feature, FeatureName } from './slice'
export { FeatureActions, reducer } from './slice'
