import type { RootState } from '../types'
import type { FeatureName } from './slice'

export const getFeature = ({ features }: RootState, name: FeatureName) =>
  features.localItems[name] ?? features.items[name] ?? false

/** A feature in development shows only while the master switch is on as well. */
export const getDevFeature = (state: RootState, name: FeatureName) =>
  getFeature(state, name) && getFeature(state, 'master-feature')

export const getLocalFeatures = ({ features }: RootState) => features.localItems
