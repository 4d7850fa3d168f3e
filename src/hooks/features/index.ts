export { useDevFeatureToggle } from './useDevFeatureToggle'
export { useFeatureToggle } from './useFeatureToggle'
