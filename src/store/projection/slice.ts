import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Projection } from '@/api'

/** Absent while the portfolio is still being created. */
export type ProjectedPortfolio = number | null | undefined

interface ProjectionState {
  /** The one asked for last, by portfolio; null if it couldn't be loaded. */
  projections: Record<string, Projection | null>
}

const initialState: ProjectionState = { projections: {} }

export const getProjectionKey = (portfolioId: ProjectedPortfolio) => String(portfolioId ?? 'new')

const slice = createSlice({
  name: 'projection',
  initialState,
  reducers: {
    setProjection: (
      state,
      { payload }: PayloadAction<{ portfolioId?: ProjectedPortfolio; projection: Projection | null }>,
    ) => {
      state.projections[getProjectionKey(payload.portfolioId)] = payload.projection
    },
  },
})

export const ProjectionActions = slice.actions
export const reducer = slice.reducer
