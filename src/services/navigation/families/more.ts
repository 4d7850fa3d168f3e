/*
 * Adds the reports and transactions screens, both of which can be opened without parameters.
 */
import type { TransactionFilters } from '../openTransactions'
import type { ReportsTabs } from '../ReportsTabs'

declare module '../routes' {
  interface EntitiesRoutes {
    ReportsScreen: { initialTab?: ReportsTabs } | undefined
    TransactionsScreen: TransactionFilters | undefined
  }
}
