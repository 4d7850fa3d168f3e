import { useFormState, useWatch } from 'react-hook-form'
import type { Portfolio } from '@/api'
import { reachesMinimum, useAppSelector } from '@/hooks'
import { compare, toFinite } from '@/services'
import { getProjection } from '@/store'
import { finishAmount } from '../../fields/money/moneyText'
import { GrowthProjectionChart } from './chart/GrowthProjectionChart'
import type { PlanControl } from './form/planForm'

interface PlanProjectionProps {
  portfolio: Portfolio
  control: PlanControl
  /** There only the initial investment counts, not what the portfolio holds. */
  isReview?: boolean
}

/** The chart of the form's plan, from the projection that `useProjections` has stored. */
export const PlanProjection = ({ portfolio, control, isReview = false }: PlanProjectionProps) => {
  const [deposit, term, target] = useWatch({ control, name: ['initial_deposit', 'term', 'target'] })
  const { errors } = useFormState({ control, name: 'target' })
  const hasCapital = !isReview && compare(portfolio.capital_balance, 0) > 0
  const projection = useAppSelector((state) =>
    hasCapital || reachesMinimum(state, finishAmount(deposit)) ? getProjection(state, portfolio.id) : null,
  )
  return (
    <GrowthProjectionChart
      projection={projection}
      duration={term}
      target={errors.target ? undefined : toFinite(target)}
    />
  )
}
