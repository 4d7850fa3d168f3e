/*
 * Shows a portfolio's dividends as an income chart, or a notice when the history is not there
 * after loading. The portfolio's key links the loading state with that notice, and DividendsCard
 * fills in the details of a point.
 */
import { EmptyChart, IncomeChart } from '@/charts'
import { MissingData } from '@/components'
import { useIsDataFetched } from '@/hooks'
import type { PeriodType } from '@/store'
import { getPortfolioKey } from '@/store'
import { DividendsCard } from './DividendsCard'
import { useDividendsChart } from './useDividendsChart'

interface DividendsChartProps {
  portfolioId: number
  period: PeriodType
}

/** The income that the portfolio's ETFs have paid, month by month. */
export const DividendsChart = ({ portfolioId, period }: DividendsChartProps) => {
  const key = getPortfolioKey(portfolioId)
  const { isDataFetched } = useIsDataFetched(key)
  const { dividendsValues, hasDividendsSecurities, isMissing } = useDividendsChart({ portfolioId, period })
  // Both conditions are needed: before the fetch has ended a missing history is normal, and the
  // chart shows that it is fetching instead.
  if (isDataFetched && isMissing) return <MissingData dataKey={key} />
  return (
    <IncomeChart
      income={dividendsValues}
      portfolioId={portfolioId}
      label="Dividends received"
      fetching={!isDataFetched}
      details={({ point }) => <DividendsCard {...point} />}
      emptyContent={
        hasDividendsSecurities ? undefined : (
          <EmptyChart type="text" text={'This portfolio does not hold any\ndividend paying securities'} />
        )
      }
    />
  )
}
