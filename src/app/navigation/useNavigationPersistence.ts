import { useEffect, useRef } from 'react'
import { back, crash } from '@/device'
import { clearFlowReport } from '@/flows'
import { useAppStore } from '@/hooks'
import { AnalyticService, CustomerIOService, goBack, navigationRef, navigationSettled } from '@/services'
import { closeAllSheets } from '@/sheets'
import { getBackgroundStatus, trackActivity } from '@/store'
import { followLaunch } from '../links/followLinks'

const handleBackPress = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false
  goBack()
  return true
}

/** What every move from screen to screen sets off. */
export const useNavigationPersistence = ({ onChangeScreen }: { onChangeScreen: (name: string) => void }) => {
  const store = useAppStore()
  const last = useRef<{ key: string; name: string }>(undefined)

  useEffect(() => back.add(handleBackPress), [])

  const trackCurrentScreen = () => {
    const route = navigationRef.getCurrentRoute()
    if (!route) return
    // Sheets close with every move, even from one portfolio's page to another's: their buttons would act on the first
    // portfolio.
    if (route.key !== last.current?.key) closeAllSheets()
    if (route.name !== last.current?.name) {
      AnalyticService.trackScreen(route.name, route.params)
      CustomerIOService.screen(route.name)
    }
    clearFlowReport(store, route.name)
    onChangeScreen(route.name)
    last.current = route
  }

  const handleReady = () => {
    crash.attachNavigation(navigationRef)
    trackCurrentScreen()
    navigationSettled()
    followLaunch()
  }

  const handleChangeState = () => {
    // A move while the app is in the background isn't the client's activity.
    if (!getBackgroundStatus(store.getState())) store.dispatch(trackActivity())
    trackCurrentScreen()
    navigationSettled()
  }

  return { handleReady, handleChangeState }
}
