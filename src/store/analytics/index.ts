export {
  getDraftHoldingAnalytics,
  getDraftSecuritiesAnalytics,
  getHoldingAnalytics,
  getPortfolioAnalytics,
  getPortfolioEquityTypesAnalytics,
  getPortfolioHoldingsAnalytics,
  getPortfolioRegionsAnalytics,
  getPortfolioSectorsAnalytics,
  getPresetAnalytics,
  getPresetHoldingsAnalytics,
  getPresetRegionsAnalytics,
  getPresetSectorsAnalytics,
  getSecurityAnalytics,
  getSecurityHoldingsAnalytics,
  getSecurityRegionsAnalytics,
  getSecuritySectorsAnalytics,
  hasDraftAnalyticsFailed,
  isBreakdownMissing,
} from './selectors'
export type { DraftHoldingAnalytics, HoldingAnalytics } from './slice'
export { AnalyticsActions, reducer } from './slice'
