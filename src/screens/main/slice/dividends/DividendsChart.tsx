import { IncomeChart } from '@/charts'
import { MissingData } from '@/components'
import type { PeriodType } from '@/store'
import { getSecurityKey } from '@/store'
import { DividendsCard } from './DividendsCard'
import { useDividendsChart } from './useDividendsChart'

interface DividendsChartProps {
  portfolioId: number
  securityId: number
  period: PeriodType
  fetching?: boolean
}

/** The income that one ETF has paid into the portfolio, month by month. */
export const DividendsChart = ({ fetching = false, ...chart }: DividendsChartProps) => {
  const { dividendsValues, isLoaded } = useDividendsChart(chart)
  if (!fetching && !isLoaded)
    return <MissingData dataKey={getSecurityKey(chart.securityId, chart.portfolioId)} />
  return (
    <IncomeChart
      income={dividendsValues}
      portfolioId={chart.portfolioId}
      securityId={chart.securityId}
      label="Income received"
      fetching={fetching}
      details={({ point }) => <DividendsCard paidOut={point.paid_out} />}
    />
  )
}
