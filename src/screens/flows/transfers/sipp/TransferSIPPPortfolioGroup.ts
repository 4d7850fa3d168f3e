import type { RouteGroup } from '@/services'
import { TransferSIPPScreen } from './TransferSIPPScreen'

export const TransferSIPPPortfolioGroup = {
  TransferSIPPScreen: {
    getComponent: () => TransferSIPPScreen,
    // A feature decides whether there is a choice of providers.
    needs: ['contacts', 'features', 'options', 'pensionTransfers', 'transferProviders'],
  },
} satisfies RouteGroup<'Tunnels'>
