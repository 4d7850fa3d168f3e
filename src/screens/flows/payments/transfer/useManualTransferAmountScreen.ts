/*
 * Prepares the amount form of a manual transfer and announces the transfer once the client
 * continues. The planned deposit fills the form, the typed amount is checked against the ISA
 * allowance as it changes, and the bank accounts decide whether the client may go on.
 */
import { useWatch } from 'react-hook-form'
import type { Portfolio } from '@/api'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useFlowReport, usePortfolioMoney } from '@/hooks'
import { compare, toNumber, trackPortfolio } from '@/services'
import { getBankAccounts } from '@/store'
import { usePaymentPortfolio } from '../amount/usePaymentPortfolio'

/** The amount that the client planned to begin with. Empty once the first payment has been made. */
const getPlannedAmount = (portfolio: Portfolio | null) => {
  // A planned deposit of 250 gives '250' before the first top-up and '' after it. A missing or
  // zero deposit gives '' too, so the field never starts at 0.
  const planned = portfolio?.first_topup ? 0 : toNumber(portfolio?.initial_deposit ?? 0)
  return planned > 0 ? String(planned) : ''
}

export const useManualTransferAmountScreen = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('ManualTransferAmountScreen')
  const target = usePaymentPortfolio(portfolioId)
  const { isIO, topup } = usePortfolioMoney()
  const { control, handleSubmit } = useAmountForm(getPlannedAmount(target.portfolio))
  const typed = finishAmount(useWatch({ control, name: 'amount' }))
  const bankAccounts = useAppSelector(getBankAccounts)
  const verified = bankAccounts.filter(({ state }) => state === 'APPROVED')
  const isAwaitingApproval = verified.length === 0
  // No allowance or an empty amount counts as allowed. Otherwise the limit is inclusive: with 500
  // remaining, 500 passes and 501 doesn't. A missing remainder counts as 0.
  const { ISAAllowance } = target

  /** The bank details don't wait for the platform: the transfer works without its announcement too. */
  const announce = ({ amount }: AmountForm) => {
    const credit = finishAmount(amount)
    trackPortfolio('mt_continue', target.portfolio, { amount: credit })
    topup({ portfolioId, credit })
    report('next', { portfolioId, credit })
  }

  return {
    ...target,
    control,
    isIO,
    isAwaitingApproval,
    accounts: isAwaitingApproval ? bankAccounts : verified,
    isISAAllowedAmount: !ISAAllowance || !typed || compare(typed, ISAAllowance.remaining_allowance ?? 0) <= 0,
    handleContinue: () => handleSubmit(announce)(),
    handleAutoInvest: () => report('autoInvest'),
  }
}
