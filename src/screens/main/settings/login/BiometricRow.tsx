import { useAppDispatch, useAppSelector } from '@/hooks'
import { BiometricAuthService, NotificationService } from '@/services'
import { AppActions } from '@/store'
import { SwitchRow } from '../SwitchRow'

/** Shown only where the phone can be unlocked with a face or a finger. */
export const BiometricRow = () => {
  const dispatch = useAppDispatch()
  const isEnabled = useAppSelector(({ app }) => app.isBiometricEnabled === true)
  const label = BiometricAuthService.getBiometric()?.label
  if (!label) return null

  const handleToggle = () => {
    dispatch(AppActions.setIsBiometricEnabled(!isEnabled))
    if (!isEnabled) NotificationService.showSuccess(`${label} enabled`)
  }
  return <SwitchRow title={label} isOn={isEnabled} onPress={handleToggle} />
}
