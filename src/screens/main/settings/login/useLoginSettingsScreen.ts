import { useAppDispatch, useAppSelector, useFeatureToggle } from '@/hooks'
import type { FlowName } from '@/services'
import { navigate } from '@/services'
import { getClient, getOwner, is2FAEnabled, isClientLoaded, NavigationActions } from '@/store'
import { getVisible } from '../../MenuRow'
import { useRemoveAccount } from './useRemoveAccount'

export const useLoginSettingsScreen = () => {
  const dispatch = useAppDispatch()
  const client = useAppSelector(getClient)
  const isClientKnown = isClientLoaded(client)
  const isOn = is2FAEnabled(client)
  const owner = useAppSelector(getOwner)
  const isSetupByEmail = useFeatureToggle('2fa-v3')
  const hasPhrases = useFeatureToggle('recovery-codes')
  const { removeAccountSheetRef, handleRemoveAccount } = useRemoveAccount()

  const start = (flowName: FlowName) => dispatch(NavigationActions.setFlow({ flowName }))

  const rows = getVisible([
    { title: 'Change password', onPress: () => navigate('Entities', 'ChangePasswordScreen') },
    {
      title: '2-factor authentication',
      value: isOn ? 'On' : 'Off',
      visible: isClientKnown,
      onPress: () => start(isOn && !isSetupByEmail ? 'client-disable2FA' : 'client-activate2FA'),
    },
    {
      title: owner?.phone ?? '',
      value: owner?.phone_verified ? 'Confirmed' : 'Not confirmed',
      visible: isOn && Boolean(owner?.phone),
      onPress: () => navigate('Entities', 'PhoneScreen'),
    },
    {
      title: 'Generate recovery phrase',
      hasArrow: false,
      visible: isOn && hasPhrases,
      onPress: () => start('client-recovery-code'),
    },
    { title: 'Remove my account', hasArrow: false, onPress: handleRemoveAccount },
  ])

  return { rows, isClientKnown, removeAccountSheetRef }
}
