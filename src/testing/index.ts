export {
  aBankAccount,
  aBreakdown,
  aClient,
  aCollection,
  aCollectionGroup,
  aContact,
  anAddress,
  anEquity,
  aPanel,
  aPendingOrder,
  aPortfolio,
  aPortfolioSecurity,
  aPreset,
  aQuickStart,
  aSecurity,
  aSlice,
  aStats,
  aStory,
  aTradeEvent,
  aTransaction,
} from './builders'
export { later } from './later'
export type { FieldCommand, System } from './nativeField'
export { createNativeField } from './nativeField'
// `renderScreen` is imported from its own file: it draws on every screen, and a test that imports this index would run
// after a change to any of them.
export type { StartedApp } from './startApp'
export { setUpApp, startApp } from './startApp'
export { watchReports } from './watchReports'
export { watchRequests } from './watchRequests'
export { withScreen } from './withScreen'
export { withStore } from './withStore'
