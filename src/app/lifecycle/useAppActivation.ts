import { Keyboard, Platform } from 'react-native'
import { noteReturn, TokenService } from '@/api'
import { useOTAUpdate, useStoreUpdate } from '@/bottomSheets'
import { crash } from '@/device'
import { PushNotificationService, useAppStore, useAuthIO } from '@/hooks'
import { AnalyticService, AppSyncService, navigationRef, session, TourService } from '@/services'
import {
  AppActions,
  fetch2FARequestsIO,
  fetchStanding,
  getBackgroundStatus,
  getLastRefreshTime,
  isAuthorized,
  isFullyAuthorized,
  isLockDue,
  trackActivity,
} from '@/store'
import { uncoverRequest } from '../loginApproval/uncoverRequest'

interface Activation {
  /** "cold" after a start, "hot" on a return to the foreground. */
  activationType: 'cold' | 'hot'
}

export const useAppActivation = () => {
  const store = useAppStore()
  const { logout } = useAuthIO()
  const { checkOTAUpdate } = useOTAUpdate()
  const { checkStoreUpdate } = useStoreUpdate()
  const { dispatch } = store

  const trackActivation = () => {
    const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined
    crash.addBreadcrumb({ category: 'auth', message: 'Activation', data: { screen } })
    AnalyticService.trackEvent('activation', { screen })
  }

  const readPushPermission = async () => {
    dispatch(AppActions.setPushPermissionsStatus(await PushNotificationService.getStatusAsync()))
  }

  const refreshData = async ({ activationType }: Activation, wasAway: boolean) => {
    if (isAuthorized(store.getState())) {
      const isSignedOut = session.watch()
      const scope = await TokenService.refresh()
      if (isSignedOut()) return
      if (!scope) return logout()
      const requests = dispatch(fetch2FARequestsIO())
      if (wasAway) requests.then(uncoverRequest)
    }
    const lastTime = getLastRefreshTime(store.getState())
    dispatch(AppActions.refresh({ isForced: activationType === 'cold' }))
    const hasRefresh = getLastRefreshTime(store.getState()) !== lastTime
    // A minute is enough to follow a link in a mail.
    if (wasAway && !hasRefresh && isFullyAuthorized(store.getState())) dispatch(fetchStanding())
  }

  /** The client has the app before them. */
  const activate = (activation: Activation) => {
    // The app comes back from a dialog of the phone that it has shown itself: the client never left.
    const isReturn = activation.activationType === 'hot'
    const wasAway = getBackgroundStatus(store.getState())
    if (isReturn && AppSyncService.isSystemAlertRequest() && !wasAway) return
    if (wasAway) noteReturn()
    if (isLockDue(store.getState())) dispatch(AppActions.lock())
    dispatch(AppActions.setBackground(false))
    trackActivation()
    readPushPermission()
    refreshData(activation, wasAway)
    checkOTAUpdate()
    checkStoreUpdate()
  }

  /** The client leaves the app. */
  const blur = () => {
    // An iPhone's own dialogs never send the app to the background, so there the client has left while one was open.
    if (Platform.OS !== 'ios' && AppSyncService.isSystemAlertRequest()) return
    TourService.closeTip()
    Keyboard.dismiss()
    // While a passcode is being chosen no lock can be due. The time is noted, so that the set-up ends if the client
    // stays away too long.
    dispatch(store.getState().app.isSetupPin ? AppActions.trackLastActivityTime() : trackActivity())
    dispatch(AppActions.setBackground(true))
  }

  return { activate, blur }
}
