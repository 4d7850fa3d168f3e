/*
 * Reads the client's savings plans from the state, either all of one kind or those of a single
 * portfolio, which are filtered from the full list.
 */
import { createAppSelector, getOptionalId } from '../createAppSelector'
import type { RootState } from '../types'

export const getDirectDebitSubscriptions = ({ recurringPayment }: RootState) =>
  recurringPayment.directDebitSubscriptions

/**
 * A direct debit names its portfolio in goal, an open banking payment in portfolio_id.
 */
export const getPortfolioDirectDebitSubscriptions = createAppSelector(
  [getDirectDebitSubscriptions, getOptionalId],
  (plans, portfolioId) => plans.filter(({ goal }) => goal === portfolioId),
)

export const getOpenBankingPayments = ({ recurringPayment }: RootState) =>
  recurringPayment.openBankingPayments

export const getPortfolioOpenBankingPayments = createAppSelector(
  [getOpenBankingPayments, getOptionalId],
  (plans, portfolioId) => plans.filter(({ portfolio_id }) => portfolio_id === portfolioId),
)
