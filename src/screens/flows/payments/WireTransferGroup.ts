import type { RouteGroup } from '@/services'
import { ManualTransferAmountScreen } from './transfer/ManualTransferAmountScreen'
import { ManualTransferConfirmScreen } from './transfer/ManualTransferConfirmScreen'

/** A transfer that the client makes at the bank. */
export const WireTransferGroup = {
  ManualTransferAmountScreen: {
    getComponent: () => ManualTransferAmountScreen,
    needs: ['client', 'portfolios', 'options', 'paymentAllowance', 'bankAccounts'],
  },
  ManualTransferConfirmScreen: {
    getComponent: () => ManualTransferConfirmScreen,
    isOneWay: true,
    needs: ['portfolios', 'requisites'],
  },
} satisfies RouteGroup<'Tunnels'>
