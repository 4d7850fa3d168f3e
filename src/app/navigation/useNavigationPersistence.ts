import { useEffect, useRef } from 'react'
import { back, crash } from '@/device'
import { useAppStore } from '@/hooks'
import { AnalyticService, CustomerIOService, goBack, navigationRef, navigationSettled } from '@/services'
import { closeAllSheets } from '@/sheets'
import type { AppStore } from '@/store'
import { getBackgroundStatus, getParameters, NavigationActions, trackActivity } from '@/store'
import { followLaunch } from '../links/followLinks'

const handleBackPress = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false
  goBack()
  return true
}

/** A report has been answered once the navigation has moved; outside the journeys' stacks none can run. */
const clearFlowReport = ({ dispatch, getState }: AppStore, screen: string) => {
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

/** What every move from screen to screen sets off. */
export const useNavigationPersistence = ({ onChangeScreen }: { onChangeScreen: (name: string) => void }) => {
  const store = useAppStore()
  const lastScreen = useRef<string>(undefined)

  useEffect(() => back.add(handleBackPress), [])

  const trackCurrentScreen = () => {
    const route = navigationRef.getCurrentRoute()
    if (!route) return
    if (route.name !== lastScreen.current) {
      closeAllSheets()
      AnalyticService.trackScreen(route.name, route.params)
      CustomerIOService.screen(route.name)
    }
    clearFlowReport(store, route.name)
    onChangeScreen(route.name)
    lastScreen.current = route.name
  }

  const handleReady = () => {
    crash.attachNavigation(navigationRef)
    trackCurrentScreen()
    navigationSettled()
    followLaunch()
  }

  const handleChangeState = () => {
    // What moves in the background is not the client's doing.
    if (!getBackgroundStatus(store.getState())) store.dispatch(trackActivity())
    trackCurrentScreen()
    navigationSettled()
  }

  return { handleReady, handleChangeState }
}
