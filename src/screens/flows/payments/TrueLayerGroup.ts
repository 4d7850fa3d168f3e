/*
 * Maps five route names to their screens, with the data some of them need first. `satisfies`
 * checks the entries against the route group but keeps their exact type.
 */
import type { RouteGroup } from '@/services'
import { CheckBankStatementScreen } from './bank/CheckBankStatementScreen'
import { CheckNewBankStatusScreen } from './bank/CheckNewBankStatusScreen'
import { UploadBankStatementScreen } from './bank/UploadBankStatementScreen'
import { CheckInstantPaymentStatusScreen } from './instant/CheckInstantPaymentStatusScreen'
import { InstantPaymentAmountScreen } from './instant/InstantPaymentAmountScreen'

/** Open banking: a payment from a linked account, and the linking of one. */
export const TrueLayerGroup = {
  InstantPaymentAmountScreen: {
    // A function, so that the import is read when the component is asked for, not while this
    // object is built.
    getComponent: () => InstantPaymentAmountScreen,
    needs: ['portfolios', 'options', 'paymentAllowance'],
  },
  CheckInstantPaymentStatusScreen: {
    // Marked one-way, unlike the other four screens.
    getComponent: () => CheckInstantPaymentStatusScreen,
    isOneWay: true,
  },
  CheckNewBankStatusScreen: { getComponent: () => CheckNewBankStatusScreen },
  UploadBankStatementScreen: { getComponent: () => UploadBankStatementScreen, needs: ['bankAccounts'] },
  CheckBankStatementScreen: { getComponent: () => CheckBankStatementScreen },
} satisfies RouteGroup<'Tunnels'>
