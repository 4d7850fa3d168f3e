/*
 * Registers the ISA application and its two outcome screens as routes. The form lists the data it
 * needs, and the two outcome screens are marked one-way. `satisfies` checks the entries against
 * `RouteGroup` yet keeps their exact types.
 */
import type { RouteGroup } from '@/services'
import { TransferISASignatureScreen } from './outcome/TransferISASignatureScreen'
import { TransferISASubmitScreen } from './outcome/TransferISASubmitScreen'
import { TransferISAFormScreen } from './TransferISAFormScreen'

export const TransferISAPortfolioGroup = {
  TransferISAFormScreen: {
    getComponent: () => TransferISAFormScreen,
    needs: ['client', 'contacts', 'options', 'portfolios', 'presets', 'transferProviders'],
  },
  TransferISASignatureScreen: {
    getComponent: () => TransferISASignatureScreen,
    isOneWay: true,
  },
  TransferISASubmitScreen: {
    getComponent: () => TransferISASubmitScreen,
    isOneWay: true,
  },
} satisfies RouteGroup<'Tunnels'>
