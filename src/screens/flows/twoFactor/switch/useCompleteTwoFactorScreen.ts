/*
 * Refreshes the data that depends on the switch, then lets the flow go on.
 */
import { useAppDispatch, useAppSelector, useBusyPress, useFlowReport, useNotificationIO } from '@/hooks'
import { waitForReload } from '@/services'
import { fetchAuthFactorsIO, getClient, is2FAEnabled } from '@/store'

export const useCompleteTwoFactorScreen = () => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('CompleteTwoFactorScreen')
  const { fetchPanelsIO } = useNotificationIO()

  const { isBusy, press } = useBusyPress(async () => {
    // One of the dashboard's panels may still ask for the set-up.
    fetchPanelsIO({ scope: 'CLIENT' })
    // The panels load in the background, while the auth factors are waited for: 'next' is reported
    // only after that wait.
    await waitForReload(dispatch(fetchAuthFactorsIO()))
    report('next')
  })

  return { isOn: is2FAEnabled(useAppSelector(getClient)), isBusy, handleContinue: press }
}
