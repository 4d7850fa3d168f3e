import type { RouteGroup } from '@/services'
import { ReportsScreen } from './reports/ReportsScreen'
import { TransactionsScreen } from './transactions/TransactionsScreen'

/** What the third tab leads to. */
export const MoreGroup = {
  ReportsScreen: {
    getComponent: () => ReportsScreen,
    header: { title: 'Reports', hasBackButton: true },
    // A feature decides from where the list of reports is loaded.
    needs: ['features'],
  },
  TransactionsScreen: {
    getComponent: () => TransactionsScreen,
    header: { title: 'Transactions', hasBackButton: true },
  },
} satisfies RouteGroup<'Entities'>
