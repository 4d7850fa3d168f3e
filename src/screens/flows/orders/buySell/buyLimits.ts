import type { Allowance, Decimal, Portfolio } from '@/api'
import { getAvailableCash, isCash, isGIA, isISA } from '@/store'

/** What is unknown stands in nobody's way: the platform has the last word. */
export interface BuyLimits {
  availableBalance?: Decimal
  /** Only for cash that enters an ISA. */
  remainingISAAllowance?: Decimal
  /** The cash comes from a cash portfolio. */
  isCash: boolean
}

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
