import type { RouteGroup } from '@/services'
import { ISALimitScreen } from './ISALimitScreen'
import { WithdrawFundsScreen } from './WithdrawFundsScreen'

export const WithdrawFundsGroup = {
  WithdrawFundsScreen: { getComponent: () => WithdrawFundsScreen },
  ISALimitScreen: { getComponent: () => ISALimitScreen, header: { hasBackButton: true } },
} satisfies RouteGroup<'Tunnels'>
