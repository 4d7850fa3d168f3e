import { ProjectionsApi } from '@/api'
import { session } from '@/services'
import { ProjectionActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'
import type { ProjectedPlan } from './plan'

/** Portfolio -> the query that was sent last. */
const latest = new Map<number, ProjectedPlan>()
session.onEnd(() => latest.clear())

export const useProjectionIO = () => {
  const dispatch = useAppDispatch()
  const { isIO, runIO } = useIO(messageError)

  /**
   * The answer isn't stored once the portfolio has been asked about again. A failure takes the last projection away:
   * it was that of another plan.
   */
  const fetchGrowProjectionsIO = ({ portfolioId, ...query }: ProjectedPlan & { portfolioId: number }) => {
    latest.set(portfolioId, query)
    const isLatest = () => latest.get(portfolioId) === query
    return runIO(() => ProjectionsApi.growthProjections(query), {
      store: (projection) => (isLatest() ? ProjectionActions.setProjection({ portfolioId, projection }) : []),
      onFailure: () =>
        isLatest() && dispatch(ProjectionActions.setProjection({ portfolioId, projection: null })),
    })
  }

  return { isIO, fetchGrowProjectionsIO }
}
