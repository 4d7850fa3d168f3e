export { getClientPanels, getPortfolioPanels } from './selectors'
export { PanelActions, reducer } from './slice'
