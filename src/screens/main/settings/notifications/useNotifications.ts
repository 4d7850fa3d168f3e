/*
 * Feeds a notification settings screen with the promo switch, the push permission and the third
 * party email. What it shows comes from the store, where an effect on mount also puts the current
 * push status. A press on promo sends a request when it is off and opens a sheet when it is on,
 * while a press on push only raises an alert.
 */
import { useEffect, useRef } from 'react'
import { Alert } from '@/device'
import {
  PushNotificationService,
  useAppDispatch,
  useAppSelector,
  useBusyPress,
  useClientIO,
  useFeatureToggle,
  useNotificationIO,
  useRefreshing,
} from '@/hooks'
import { getSettingsAnswers, navigate } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { AppActions, getClient, getNotifications, isClientRegistering } from '@/store'
import { useSinglePress } from '@/ui'

/**
 * The alert's texts, keyed by what a press would lead to and not by the present state.
 */
const pushQuestions = {
  turnOff: {
    title: 'Are you sure you want to turn off notifications?',
    message: 'Turning off notifications will mean you won’t get the latest updates',
    no: 'No',
    yes: 'Yes',
  },
  turnOn: {
    title: 'Stay updated with notifications',
    message: 'You can turn on notifications in Settings in your Brimvale app',
    no: 'Cancel',
    yes: 'Settings',
  },
}

export const useNotifications = () => {
  const notificationsAlertSheetRef = useRef<BottomSheetHandle>(null)
  const client = useAppSelector(getClient)
  // A missing or empty PROMO entry counts as off.
  const isPromoNotificationEnable = useAppSelector((state) => Boolean(getNotifications(state).PROMO))
  const isPushNotificationGranted = useAppSelector(({ app }) =>
    PushNotificationService.isGranted(app.pushPermissionsStatus),
  )
  const dispatch = useAppDispatch()
  // Else read only when the client comes back to the app: after a sign-out nothing is known of it.
  useEffect(() => {
    PushNotificationService.getStatusAsync().then((status) =>
      dispatch(AppActions.setPushPermissionsStatus(status)),
    )
  }, [dispatch])
  const isThirdPartyNotificationEnabled = useFeatureToggle('3rd-party-notification')
  const { fetchClientIO } = useClientIO()
  const { fetchNotificationsIO, updateNotificationIO } = useNotificationIO()

  // Only turns promo on. When it is on already, the press opens the sheet and this request isn't
  // sent.
  const promoStart = useBusyPress(() => updateNotificationIO({ type: 'PROMO', enabled: true }))
  const handlePromoNotificationChange = useSinglePress(() =>
    isPromoNotificationEnable ? notificationsAlertSheetRef.current?.present() : promoStart.press(),
  )

  /** Leads to the phone's own settings, the only place where this can be changed. */
  const handlePushNotificationChange = () => {
    // With the permission granted the turnOff texts are used. Without it the client reads the
    // turnOn texts, with Cancel and Settings as the answers.
    const { title, message, no, yes } = pushQuestions[isPushNotificationGranted ? 'turnOff' : 'turnOn']
    Alert.alert(title, message, getSettingsAnswers(no, yes))
  }

  // Both loads start together and get the same mode, so the refresh lasts as long as the slower
  // one.
  const { isRefreshing, handleRefresh } = useRefreshing((how) =>
    Promise.all([fetchClientIO(how), fetchNotificationsIO(how)]),
  )

  // Trade reporting needs the feature toggle and a client who is past registering: with the toggle
  // on and a client still registering, hasTradeReporting is false.
  return {
    notificationsAlertSheetRef,
    isPromoNotificationEnable,
    isPromoStarting: promoStart.isBusy,
    isPushNotificationGranted,
    hasTradeReporting: isThirdPartyNotificationEnabled && !isClientRegistering(client),
    thirdPartyNotificationEmail: client.third_party_notification_email,
    handlePromoNotificationChange,
    handlePushNotificationChange,
    handleThirdPartyNotificationChange: () => navigate('Entities', 'ThirdPartyNotificationScreen'),
    isRefreshing,
    handleRefresh,
  }
}
