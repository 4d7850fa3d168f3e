export { getClientPanels, getPortfolioPanels } from './selectors'
export type { PanelAnswer, PanelState } from './slice'
export { PanelActions, reducer } from './slice'
