import type { FeatureName } from '@/store'
import { useFeatureToggle } from './useFeatureToggle'

/** For a feature that is still being built: on only where such features are on. */
export const useDevFeatureToggle = (name: FeatureName) => {
  const isOn = useFeatureToggle(name)
  const isMasterOn = useFeatureToggle('master-feature')
  return isOn && isMasterOn
}
