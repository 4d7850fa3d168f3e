import type { RouteGroup } from '@/services'
import { ManualTransferAmountScreen } from './transfer/ManualTransferAmountScreen'
import { ManualTransferConfirmScreen } from './transfer/ManualTransferConfirmScreen'

/** A transfer that the client makes at the bank. */
export const WireTransferGroup = {
  ManualTransferAmountScreen: {
    getComponent: () => ManualTransferAmountScreen,
    // The next screen shows the bank details. Without them the transfer that this one announces can't be made.
    needs: ['client', 'portfolios', 'options', 'paymentAllowance', 'bankAccounts', 'requisites'],
  },
  ManualTransferConfirmScreen: {
    getComponent: () => ManualTransferConfirmScreen,
    isOneWay: true,
    needs: ['portfolios', 'requisites', 'paymentReference'],
  },
} satisfies RouteGroup<'Tunnels'>
