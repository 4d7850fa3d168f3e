import type { IncomePoint } from '@/api'
import { useAppSelector } from '@/hooks'
import { isZero, sum, toNumber } from '@/services'
import { filterDataByPeriod, getDescribedPortfolioSecurities, getPortfolioHistory, PeriodType } from '@/store'

interface ChartOfPortfolio {
  portfolioId: number
  period: PeriodType
}

/** One for each month that paid. */
const findBars = (paid: IncomePoint[], period: PeriodType): IncomePoint[] => {
  // The last entry may have no date.
  const dated = paid.filter(({ date }) => date)
  const inPeriod = filterDataByPeriod(period, dated)
  const [latest, last] = [dated.at(-1), paid.at(-1)]
  if (inPeriod.length || period !== PeriodType.WEEK || !latest || !last) return inPeriod
  // A month's entry is older than the week that the platform adds up beside it.
  const { last_week_paid_out: paid_out = '0', paid_out_by_security } = last
  return [{ date: latest.date, paid_out, paid_out_by_security }]
}

const getDividends = (paid: IncomePoint[], period: PeriodType) => {
  const bars = findBars(paid, period)
  const amounts = bars.map(({ paid_out }) => toNumber(paid_out))
  return {
    // Keeps the axis from 0 to 0.
    max: Math.max(...amounts, 0) || 0.1,
    paidValue: sum(bars.map(({ paid_out }) => paid_out)),
    data: bars.map(({ date, paid_out_by_security = [] }, index) => ({
      date,
      paidOutBySecurity: paid_out_by_security,
      showTooltip: paid_out_by_security.length > 0,
      values: [amounts[index] ?? 0],
    })),
  }
}

const noIncome: IncomePoint[] = []

export const useDividendsChart = ({ portfolioId, period }: ChartOfPortfolio) => {
  const paid = useAppSelector((state) => getPortfolioHistory(state, portfolioId)?.paid ?? noIncome)
  const securities = useAppSelector((state) => getDescribedPortfolioSecurities(state, portfolioId))
  return {
    dividendsValues: getDividends(paid, period),
    hasDividendsSecurities: securities.some(({ estimated_yield }) => !isZero(estimated_yield)),
  }
}
