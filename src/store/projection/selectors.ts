import type { RootState } from '../types'
import type { ProjectedPortfolio } from './slice'
import { getProjectionKey } from './slice'

export const getProjection = ({ projection }: RootState, portfolioId?: ProjectedPortfolio) =>
  projection.projections[getProjectionKey(portfolioId)] ?? null

/** Whether the projection couldn't be loaded; false while it still loads. */
export const hasProjectionFailed = ({ projection }: RootState, portfolioId?: ProjectedPortfolio) =>
  projection.projections[getProjectionKey(portfolioId)] === null
