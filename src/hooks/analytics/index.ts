export { useAnalytics } from './useAnalytics'
export { useAnalyticsIO } from './useAnalyticsIO'
