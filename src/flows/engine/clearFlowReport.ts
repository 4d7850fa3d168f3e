import { navigationRef } from '@/services'
import type { AppStore } from '@/store'
import { getParameters, NavigationActions } from '@/store'

/** Called after every move, which has answered the last report. Without any screen of a journey, no journey can run. */
export const clearFlowReport = ({ dispatch, getState }: AppStore, screen: string) => {
  const { searchQuery, searchFilters } = getParameters(getState())
  const routes = navigationRef.getRootState()?.routes ?? []
  if (routes.some(({ name }) => name === 'Tunnels' || name === 'Auth')) {
    dispatch(NavigationActions.followMove(routes.map(({ name, key }) => (name === 'Tunnels' ? key : ''))))
    return
  }
  dispatch(NavigationActions.leaveFlows())
  // The search of the ETF range stays while the client looks at what it has found.
  if (screen === 'ETFRangeScreen')
    dispatch(NavigationActions.setFlowParameters({ parameters: { searchQuery, searchFilters } }))
}
