/*
 * Asks the phone for push permission, stores the answer and then moves the journey on.
 */
import { PushNotificationService, useAppDispatch, useFlowReport } from '@/hooks'
import { AppActions } from '@/store'

export const usePushNotificationsScreen = () => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('PushNotificationsScreen')

  /** Whatever the client tells the phone, the journey goes on. */
  const handleContinue = async () => {
    const status = await PushNotificationService.askPermissionsAsync()
    // Stored before the report, so the next screen already finds the status in the store.
    dispatch(AppActions.setPushPermissionsStatus(status))
    report('next')
  }

  return { handleContinue, handleSkip: () => report('skip') }
}
