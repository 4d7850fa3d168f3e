import { ProjectionsApi } from '@/api'
import { session } from '@/services'
import { ProjectionActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import type { ProjectedPlan } from './plan'

/** Portfolio -> the query that was sent last. */
const latest = new Map<number, ProjectedPlan>()
session.onEnd(() => latest.clear())

export const useProjectionIO = () => {
  const dispatch = useAppDispatch()
  const { isIO, runIO } = useIO(messageError)

  /**
   * Loads a projection. The answer isn't stored when a newer query has been sent for the portfolio. A failure deletes
   * the last projection, which was for another plan.
   */
  const fetchGrowProjectionsIO = (
    { portfolioId, ...query }: ProjectedPlan & { portfolioId: number },
    load?: Load,
  ) => {
    latest.set(portfolioId, query)
    const isLatest = () => latest.get(portfolioId) === query
    return runIO(() => ProjectionsApi.growthProjections(query), {
      ...load,
      store: (projection) => (isLatest() ? ProjectionActions.setProjection({ portfolioId, projection }) : []),
      onFailure: () =>
        isLatest() && dispatch(ProjectionActions.setProjection({ portfolioId, projection: null })),
    })
  }

  return { isIO, fetchGrowProjectionsIO }
}
