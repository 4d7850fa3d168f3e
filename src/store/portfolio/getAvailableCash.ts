import type { Portfolio } from '@/api'
import { isCash } from './predicates'

/** What the portfolio can pay with, for an order of its own or for another portfolio. */
export const getAvailableCash = (portfolio: Portfolio | null) =>
  isCash(portfolio) ? portfolio?.available_to_move_cash : portfolio?.available_to_invest_cash
