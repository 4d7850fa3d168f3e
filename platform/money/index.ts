import type { Route } from '../http'
import { bankAccountRoutes } from './bankAccountRoutes'
import { bankPageRoutes } from './bankPage'
import { directDebitRoutes } from './directDebitRoutes'
import { displayRoutes } from './displayRoutes'
import { historyRoutes } from './historyRoutes'
import { holdingRoutes } from './holdingRoutes'
import { openBankingRoutes } from './openBankingRoutes'
import { orderRoutes } from './orderRoutes'
import { planRoutes } from './planRoutes'
import { portfolioRoutes } from './portfolioRoutes'
import { quickStartRoutes } from './quickStartRoutes'
import { transactionRoutes } from './transactionRoutes'
import { transferRoutes } from './transferRoutes'

export const moneyRoutes: Route[] = [
  ...portfolioRoutes,
  ...holdingRoutes,
  ...quickStartRoutes,
  ...displayRoutes,
  ...historyRoutes,
  ...orderRoutes,
  ...transactionRoutes,
  ...bankAccountRoutes,
  ...openBankingRoutes,
  ...directDebitRoutes,
  ...planRoutes,
  ...transferRoutes,
  ...bankPageRoutes,
]
