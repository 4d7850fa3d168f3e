import type { Portfolio } from '@/api'
import { getProjection, hasProjectionFailed } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { getProjectionQuery } from './getProjectionQuery'
import type { ProjectedPlan } from './plan'
import { useProjectionIO } from './useProjectionIO'

/** The projection that the page's `useProjections` has loaded, and a way to load it again after a failure. */
export const usePlanProjection = (portfolio: Portfolio, plan: ProjectedPlan) => {
  const { getState } = useAppStore()
  const { isIO, fetchGrowProjectionsIO } = useProjectionIO()
  const hasFailed = useAppSelector((state) => hasProjectionFailed(state, portfolio.id))
  return {
    projection: useAppSelector((state) => getProjection(state, portfolio.id)),
    isLoading: isIO || !hasFailed,
    handleRetry: async () => {
      const query = getProjectionQuery(getState(), portfolio, plan)
      if (query)
        await loadForPress((how) => fetchGrowProjectionsIO({ portfolioId: portfolio.id, ...query }, how))
    },
  }
}
