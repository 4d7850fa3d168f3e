/*
 * Joins portfolios with their direct debits and open banking payments, giving the screen a flat
 * list to group and draw.
 */
import type { OpenBankingPayment, Portfolio } from '@/api'
import type { HeldDirectDebit } from '@/store'
import { getSortedPortfolioList } from '@/store'

/**
 * A debit names its portfolio as goal, so the id is copied to portfolio_id to match the other
 * kind. When both exist, the debit hides the payment.
 */
const findPlan = (portfolioId: number, debits: HeldDirectDebit[], payments: OpenBankingPayment[]) => {
  const debit = debits.find(({ goal }) => goal === portfolioId)
  if (debit) return { type: 'DIRECT_DEBIT', payment: { ...debit, portfolio_id: portfolioId } } as const
  const payment = payments.find(({ portfolio_id }) => portfolio_id === portfolioId)
  return payment && ({ type: 'OPEN_BANKING', payment } as const)
}

/** One plan for each portfolio that has any, in the order of the dashboard. */
export const getPlanEntries = (
  portfolios: Portfolio[],
  debits: HeldDirectDebit[],
  payments: OpenBankingPayment[],
) =>
  getSortedPortfolioList(portfolios).flatMap(({ id, regulatory_type }) => {
    // The empty array lets flatMap drop portfolios without a plan.
    const plan = findPlan(id, debits, payments)
    return plan ? [{ portfolioId: id, regulatory_type, ...plan }] : []
  })

export type PlanEntry = ReturnType<typeof getPlanEntries>[number]
