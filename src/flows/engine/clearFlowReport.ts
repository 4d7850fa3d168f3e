import { navigationRef } from '@/services'
import type { AppStore } from '@/store'
import { getParameters, NavigationActions } from '@/store'

/** A report has been answered once the navigation has moved; outside the journeys' stacks none can run. */
export const clearFlowReport = ({ dispatch, getState }: AppStore, screen: string) => {
  const { searchQuery, searchFilters } = getParameters(getState())
  dispatch(NavigationActions.setFlowScreenEvent({ screen: '', event: '' }))
  const isInFlow = navigationRef
    .getRootState()
    ?.routes.some(({ name }) => name === 'Tunnels' || name === 'Auth')
  if (isInFlow) return
  dispatch(NavigationActions.resetFlow())
  // The search of the ETF range stays while the client looks at what it has found.
  if (screen === 'ETFRangeScreen')
    dispatch(NavigationActions.setFlowParameters({ parameters: { searchQuery, searchFilters } }))
}
