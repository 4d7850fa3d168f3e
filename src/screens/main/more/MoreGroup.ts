import type { RouteGroup } from '@/services'
import { ReportsScreen } from './reports/ReportsScreen'
import { TransactionsScreen } from './transactions/TransactionsScreen'

/** What the third tab leads to. */
export const MoreGroup = {
  ReportsScreen: {
    getComponent: () => ReportsScreen,
    header: { title: 'Reports', hasBackButton: true },
    // One decides which list of reports there is.
    needs: ['features'],
  },
  TransactionsScreen: {
    getComponent: () => TransactionsScreen,
    header: { title: 'Transactions', hasBackButton: true },
  },
} satisfies RouteGroup<'Entities'>
