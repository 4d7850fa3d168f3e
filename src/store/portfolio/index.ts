export {
  areSecurityDividendsLoaded,
  getActiveSIPPTransfers,
  getContribution,
  getDraftPortfolio,
  getDraftQuickStart,
  getDraftWeights,
  getISATransferToSign,
  getPortfolioEvents,
  getPortfolioEventsVisible,
  getPortfolioHistory,
  getPortfolioISATransfersProgress,
  getPortfolioOnboardingProgress,
  getPortfolioQuickStart,
  getPortfolioSecurityDividends,
  getPortfolioSecurityEvents,
  getPresetHistory,
  getQuickStarts,
} from './detailSelectors'
export { getAvailableCash } from './getAvailableCash'
export type { DescribedPortfolioSecurity } from './holdingSelectors'
export {
  getDescribedPortfolioSecurities,
  getPortfolioSecurities,
  getPortfolioSecurity,
  getPortfoliosBySecurity,
} from './holdingSelectors'
export {
  describePortfolioKind,
  findPortfolioTitle,
  getPortfolioColor,
  getPortfolioLabel,
  getPortfolioType,
  getPortfolioTypeTile,
} from './labels'
export { fetchPortfolioIO } from './loaders'
export { filterDataByPeriod, getStatisticKey, PeriodType, periodLabels, statisticKeys } from './periods'
export {
  hasPreset,
  hasZeroPreset,
  isActive,
  isCash,
  isClosed,
  isDIY,
  isGIA,
  isHidden,
  isISA,
  isLock,
  isLumpSum,
  isManaged,
  isNew,
  isQuickStartActive,
  isSelfSelected,
  isSIPP,
  isSupported,
  isVisible,
  isYearlyReviewTime,
} from './predicates'
export {
  getDIYISAPortfolios,
  getDIYPortfolios,
  getETFPortfolios,
  getGIAPortfolios,
  getISAPortfolios,
  getManagedPortfolios,
  getPortfolio,
  getPortfolioName,
  getPortfolios,
  getPortfolioTitle,
  getPreset,
  getPresets,
  getPresetsByType,
  getRegulatoryTypesPositions,
  getSIPPPortfolios,
  getVisiblePortfolios,
} from './selectors'
export { PortfolioActions, reducer } from './slice'
export { getSortedPortfolioList } from './sorting'
export type { DraftSecurity, PastPerformance, PortfolioHistory, QuickStartDraft, StoredPreset } from './state'
