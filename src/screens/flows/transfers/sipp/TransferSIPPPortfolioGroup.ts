import type { RouteGroup } from '@/services'
import { TransferSIPPScreen } from './TransferSIPPScreen'

export const TransferSIPPPortfolioGroup = {
  TransferSIPPScreen: { getComponent: () => TransferSIPPScreen },
} satisfies RouteGroup<'Tunnels'>
