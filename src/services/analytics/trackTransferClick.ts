import { AnalyticService } from './AnalyticService'

type TransferOrigin =
  'DashboardScreen' | 'CreatePortfolioTransferSheet' | 'PortfolioScreen' | 'PortfolioOptionsSheet'

/** Tells from where a client sets out to bring an account over. */
export const trackTransferClick = (type: 'ISA' | 'SIPP', screen: TransferOrigin) =>
  AnalyticService.trackEvent('transfer_click', { transfer_type: type, screen })
