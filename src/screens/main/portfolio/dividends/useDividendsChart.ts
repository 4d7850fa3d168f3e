/*
 * Reads the paid history and the ETFs of a portfolio from the store and turns them into bars, a
 * missing flag and whether any ETF yields income.
 */
import type { IncomePoint } from '@/api'
import { getIncomeBars } from '@/charts'
import { useAppSelector } from '@/hooks'
import { isZero } from '@/services'
import type { PeriodType } from '@/store'
import { getDescribedPortfolioSecurities, getPortfolioHistory } from '@/store'

interface ChartOfPortfolio {
  portfolioId: number
  period: PeriodType
}

/**
 * Stands in while there is no history, so the bars can be computed anyway; isMissing tells that
 * case from a history that is merely empty.
 */
const noIncome: IncomePoint[] = []

/**
 * Decides which bars offer a tooltip; a month without a list of payers counts as having none.
 */
const namesPayers = ({ paid_out_by_security = [] }: IncomePoint) => paid_out_by_security.length > 0

export const useDividendsChart = ({ portfolioId, period }: ChartOfPortfolio) => {
  const paid = useAppSelector((state) => getPortfolioHistory(state, portfolioId)?.paid)
  const securities = useAppSelector((state) => getDescribedPortfolioSecurities(state, portfolioId))
  return {
    isMissing: !paid,
    dividendsValues: getIncomeBars(paid ?? noIncome, period, namesPayers),
    hasDividendsSecurities: securities.some(({ estimated_yield }) => !isZero(estimated_yield)),
  }
}
