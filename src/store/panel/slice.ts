import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { NotificationPanel } from '@/api'

interface PanelState {
  /** Shown on the dashboard. */
  client: NotificationPanel[]
  /** By portfolio id. */
  portfolios: Record<string, NotificationPanel[]>
}

/** The panels of one request, with the query that asked for them. */
export interface PanelAnswer {
  panels?: NotificationPanel[]
  scope?: NotificationPanel['scope']['type']
  portfolio_id?: number
}

const initialState: PanelState = { client: [], portfolios: {} }

const groupByPortfolio = (panels: NotificationPanel[]) => {
  const groups: PanelState['portfolios'] = {}
  for (const panel of panels) {
    const id = String(panel.scope.params.portfolio_id)
    groups[id] = [...(groups[id] ?? []), panel]
  }
  return groups
}

const slice = createSlice({
  name: 'panel',
  initialState,
  reducers: {
    setPanels: (state, { payload }: PayloadAction<PanelAnswer>) => {
      const { panels = [], scope, portfolio_id } = payload
      const ofScope = (type: NotificationPanel['scope']['type']) =>
        panels.filter((panel) => panel.scope?.type === type)
      if (!scope) state.portfolios = groupByPortfolio(ofScope('PORTFOLIO'))
      if (!scope || scope === 'CLIENT') state.client = ofScope('CLIENT')
      if (scope === 'PORTFOLIO' && portfolio_id) state.portfolios[portfolio_id] = ofScope('PORTFOLIO')
    },
    removePanel: (state, { payload }: PayloadAction<{ code: string }>) => {
      const isOther = ({ code }: NotificationPanel) => code !== payload.code
      state.client = state.client.filter(isOther)
      for (const [id, panels] of Object.entries(state.portfolios))
        state.portfolios[id] = panels.filter(isOther)
    },
  },
})

export const PanelActions = slice.actions
export const reducer = slice.reducer
