import type { RootState } from '../types'
import type { FeatureName } from './slice'

export const getFeature = ({ features }: RootState, name: FeatureName) =>
  features.localItems[name] ?? features.items[name] ?? false

export const getLocalFeatures = ({ features }: RootState) => features.localItems
