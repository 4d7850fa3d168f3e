import type { Allowance, Decimal, Portfolio } from '@/api'
import { isCash, isGIA, isISA } from '@/store'

/** What is unknown stands in nobody's way: the platform has the last word. */
export interface BuyLimits {
  availableBalance?: Decimal
  /** Only for cash that enters an ISA. */
  remainingISAAllowance?: Decimal
  /** The cash comes from a cash portfolio. */
  isCash: boolean
}

/** What the portfolio can pay an order with. */
export const getAvailableCash = (portfolio: Portfolio | null) =>
  isCash(portfolio) ? portfolio?.available_to_move_cash : portfolio?.available_to_invest_cash

/** The annual limit counts. */
export const isTransferFromGIAToISA = (payer: Portfolio | null, portfolio: Portfolio | null) =>
  isGIA(payer) && isISA(portfolio)

export const getBuyLimits = (
  payer: Portfolio | null,
  portfolio: Portfolio | null,
  allowance?: Partial<Allowance> | null,
): BuyLimits => ({
  availableBalance: getAvailableCash(payer),
  remainingISAAllowance: isTransferFromGIAToISA(payer, portfolio)
    ? allowance?.remaining_allowance
    : undefined,
  isCash: isCash(payer),
})
