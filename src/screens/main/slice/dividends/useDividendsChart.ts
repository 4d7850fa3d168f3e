import type { IncomePoint } from '@/api'
import { getIncomeBars } from '@/charts'
import { useAppSelector } from '@/hooks'
import { compare } from '@/services'
import type { PeriodType } from '@/store'
import { areSecurityDividendsLoaded, getPortfolioSecurityDividends } from '@/store'

interface ChartOfSlice {
  portfolioId: number
  securityId: number
  period: PeriodType
}

const hasPaid = ({ paid_out }: IncomePoint) => compare(paid_out, 0) > 0

export const useDividendsChart = ({ portfolioId, securityId, period }: ChartOfSlice) => {
  const paid = useAppSelector((state) => getPortfolioSecurityDividends(state, portfolioId, securityId))
  const isLoaded = useAppSelector((state) => areSecurityDividendsLoaded(state, portfolioId, securityId))
  return { isLoaded, dividendsValues: getIncomeBars(paid, period, hasPaid) }
}
