/*
 * Merges the pension and ISA transfer routes with the transfer centre into one group. The centre's
 * entry comes after the spreads, so it would replace a route of the same name.
 */
import type { RouteGroup } from '@/services'
import { TransferCentreScreen } from './centre/TransferCentreScreen'
import { TransferISAPortfolioGroup } from './isa/TransferISAPortfolioGroup'
import { TransferSIPPPortfolioGroup } from './sipp/TransferSIPPPortfolioGroup'

/** Brings an ISA or a pension over from another provider. */
export const TransferPortfolioGroup = {
  ...TransferSIPPPortfolioGroup,
  ...TransferISAPortfolioGroup,
  TransferCentreScreen: {
    getComponent: () => TransferCentreScreen,
    header: { title: 'Your transfers', hasBackButton: true },
    needs: ['features', 'pensionTransfers', 'transferProviders'],
  },
} satisfies RouteGroup<'Tunnels'>
