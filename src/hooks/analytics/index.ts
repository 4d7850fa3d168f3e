export { getAnalyticsKey } from './getAnalyticsKey'
export { useAnalytics } from './useAnalytics'
export { useAnalyticsIO } from './useAnalyticsIO'
