import type { FeatureName } from '@/store'
import { getFeature } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

export const useFeatureToggle = (name: FeatureName) => useAppSelector((state) => getFeature(state, name))
