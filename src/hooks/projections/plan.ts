import type { Decimal, Portfolio } from '@/api'

/** What a client sets for a managed portfolio, as the platform takes it: null where nothing was entered. */
export interface Plan {
  initial_deposit: Decimal | null
  one_off_payment: Decimal | null
  /** For each payment of the savings plan, however often that pays. */
  monthly_deposit: Decimal | null
  preset: number | null
  /** Years. */
  term: number
  target: Decimal | null
}

/** The target is only a line on the chart: no projection depends on it. */
export type ProjectedPlan = Omit<Plan, 'target'>

/** In years. */
export const getTerm = ({ term }: Pick<Portfolio, 'term'>) => term ?? 10
