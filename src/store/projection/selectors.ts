import type { RootState } from '../types'
import type { ProjectedPortfolio } from './slice'
import { getProjectionKey } from './slice'

export const getProjection = ({ projection }: RootState, portfolioId?: ProjectedPortfolio) =>
  projection.projections[getProjectionKey(portfolioId)] ?? null

/** Unlike one that is still on its way. */
export const hasProjectionFailed = ({ projection }: RootState, portfolioId?: ProjectedPortfolio) =>
  projection.projections[getProjectionKey(portfolioId)] === null
