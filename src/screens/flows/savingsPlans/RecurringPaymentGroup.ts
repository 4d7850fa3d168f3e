/*
 * Describes the screens of a savings plan by open banking as routes, from the set-up through the
 * mandate and its outcome to the running payment and its stop. The satisfies clause checks the
 * table against RouteGroup and still keeps the exact route names in its type.
 */
import type { RouteGroup } from '@/services'
import { CheckMandateStatusScreen } from './recurringPayment/CheckMandateStatusScreen'
import { RecurringPaymentScreen } from './recurringPayment/RecurringPaymentScreen'
import { RecurringPaymentSetupScreen } from './recurringPayment/RecurringPaymentSetupScreen'
import { RecurringPaymentStatusScreen } from './recurringPayment/RecurringPaymentStatusScreen'
import { StopRecurringPaymentScreen } from './recurringPayment/StopRecurringPaymentScreen'

/** A savings plan by open banking. */
export const RecurringPaymentGroup = {
  RecurringPaymentSetupScreen: {
    getComponent: () => RecurringPaymentSetupScreen,
    header: { title: 'Savings Plan set up', hasBackButton: true },
    needs: ['portfolios', 'bankAccounts', 'savingsPlans'],
  },
  CheckMandateStatusScreen: {
    // This route and the next are one-way, and declare neither a header nor needs.
    getComponent: () => CheckMandateStatusScreen,
    isOneWay: true,
  },
  RecurringPaymentStatusScreen: {
    getComponent: () => RecurringPaymentStatusScreen,
    isOneWay: true,
  },
  RecurringPaymentScreen: {
    // Needs the client and the presets on top of what the set-up needs.
    getComponent: () => RecurringPaymentScreen,
    header: { title: 'Savings Plan', hasBackButton: true },
    needs: ['client', 'portfolios', 'presets', 'bankAccounts', 'savingsPlans'],
  },
  StopRecurringPaymentScreen: {
    getComponent: () => StopRecurringPaymentScreen,
    header: { hasBackButton: true },
  },
} satisfies RouteGroup<'Tunnels'>
