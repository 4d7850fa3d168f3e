import { useFormState, useWatch } from 'react-hook-form'
import type { Portfolio } from '@/api'
import { reachesMinimum, useAppSelector, usePlanProjection } from '@/hooks'
import { compare, toFinite } from '@/services'
import { finishAmount } from '../../fields/money/moneyText'
import { LoadFailure } from '../errors/LoadFailure'
import { GrowthProjectionChart } from './chart/GrowthProjectionChart'
import type { PlanControl, PlanForm } from './form/planForm'
import { toPlan } from './form/planForm'

interface PlanProjectionProps {
  portfolio: Portfolio
  control: PlanControl
  /** For the review, where only the initial investment counts, not what the portfolio holds. */
  isReview?: boolean
}

/** The chart of the form's plan, from the projection that `useProjections` has stored. */
export const PlanProjection = ({ portfolio, control, isReview = false }: PlanProjectionProps) => {
  const form = useWatch({ control }) as PlanForm
  const { initial_deposit: deposit, term, target } = form
  const { errors } = useFormState({ control, name: 'target' })
  const hasCapital = !isReview && compare(portfolio.capital_balance, 0) > 0
  const isProjected = useAppSelector((state) => hasCapital || reachesMinimum(state, finishAmount(deposit)))
  const { projection, isLoading, handleRetry } = usePlanProjection(portfolio, toPlan(form))
  return (
    <GrowthProjectionChart
      projection={isProjected ? projection : null}
      duration={term}
      target={errors.target ? undefined : toFinite(target)}
      missingContent={
        isProjected && !projection && <LoadFailure isLoading={isLoading} onRetry={handleRetry} />
      }
    />
  )
}
