import type { RouteGroup } from '@/services'
import { ISALimitScreen } from './ISALimitScreen'
import { WithdrawFundsScreen } from './WithdrawFundsScreen'

export const WithdrawFundsGroup = {
  WithdrawFundsScreen: {
    getComponent: () => WithdrawFundsScreen,
    needs: ['client', 'portfolios', 'bankAccounts', 'options'],
  },
  ISALimitScreen: {
    getComponent: () => ISALimitScreen,
    header: { hasBackButton: true },
    needs: ['client', 'portfolios', 'allowances'],
  },
} satisfies RouteGroup<'Tunnels'>
