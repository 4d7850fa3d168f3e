import type { FeatureName } from '@/store'
import { getDevFeature } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

export const useDevFeatureToggle = (name: FeatureName) =>
  useAppSelector((state) => getDevFeature(state, name))
