/*
 * Describes the screens of a savings plan by direct debit as routes: what to draw, which header to
 * show and which data to have.
 */
import type { RouteGroup } from '@/services'
import { CheckDetailsScreen } from './directDebit/CheckDetailsScreen'
import { DirectDebitProcessedScreen } from './directDebit/DirectDebitProcessedScreen'
import { DirectDebitSetupScreen } from './directDebit/DirectDebitSetupScreen'
import { StopMonthlyPaymentScreen } from './directDebit/StopMonthlyPaymentScreen'

/**
 * Shared by three of the four routes; the one for stopping a payment sets no title.
 */
const title = 'Savings Plan set up'

/** A savings plan by direct debit. */
export const DirectDebitGroup = {
  DirectDebitSetupScreen: {
    getComponent: () => DirectDebitSetupScreen,
    header: { title, hasBackButton: true },
    needs: ['contacts', 'bankAccounts', 'savingsPlans'],
  },
  CheckDetailsScreen: {
    getComponent: () => CheckDetailsScreen,
    header: { title, hasBackButton: true },
    needs: ['client', 'contacts', 'bankAccounts', 'savingsPlans', 'portfolios', 'presets'],
  },
  StopMonthlyPaymentScreen: { getComponent: () => StopMonthlyPaymentScreen, header: { hasBackButton: true } },
  DirectDebitProcessedScreen: {
    // The one route here that is marked isOneWay, and the one whose header asks for no back
    // button.
    getComponent: () => DirectDebitProcessedScreen,
    header: { title },
    isOneWay: true,
  },
} satisfies RouteGroup<'Tunnels'>
