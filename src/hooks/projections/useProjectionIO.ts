import { ProjectionsApi } from '@/api'
import { session } from '@/services'
import { ProjectionActions } from '@/store'
import { messageError } from '../io/messageError'
import { useIO } from '../io/useIO'
import type { ProjectedPlan } from './plan'

/** Portfolio -> the query that was sent last. */
const latest = new Map<number, ProjectedPlan>()
session.onEnd(() => latest.clear())

export const useProjectionIO = () => {
  const { isIO, runIO } = useIO(messageError)

  /** The answer isn't stored once the portfolio has been asked about again. */
  const fetchGrowProjectionsIO = ({ portfolioId, ...query }: ProjectedPlan & { portfolioId: number }) => {
    latest.set(portfolioId, query)
    return runIO(() => ProjectionsApi.growthProjections(query), {
      store: (projection) =>
        latest.get(portfolioId) === query ? ProjectionActions.setProjection({ portfolioId, projection }) : [],
    })
  }

  return { isIO, fetchGrowProjectionsIO }
}
