import { api } from '../client/api'
import type { Decimal, Id } from '../records/common'
import type { Projection } from '../records/portfolio'

interface ProjectionValues {
  initial_deposit?: Decimal | number | null
  one_off_payment?: Decimal | number | null
  monthly_deposit?: Decimal | number | null
  preset?: Id | null
  /** Years. */
  term?: number | null
}

export const ProjectionsApi = {
  growthProjections: (values: ProjectionValues) => api.record.get<Projection>('/projections/growth/', values),
}
