export { DashboardScreen } from './dashboard/DashboardScreen'
export { ETFRangeScreen } from './etfRange/ETFRangeScreen'
export { MoreScreen } from './more/MoreScreen'
export { PortfolioScreen } from './portfolio/PortfolioScreen'
