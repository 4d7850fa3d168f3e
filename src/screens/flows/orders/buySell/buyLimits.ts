import type { Allowance, Decimal, Portfolio } from '@/api'
import { getAvailableCash, isCash, isGIA, isISA } from '@/store'

/** A limit that isn't known yet isn't checked: the platform checks the order again. */
export interface BuyLimits {
  availableBalance?: Decimal
  /** Only for cash that enters an ISA. */
  remainingISAAllowance?: Decimal
  /** The cash comes from a cash portfolio. */
  isCash: boolean
}

/** Such cash counts towards the annual ISA limit. */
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
