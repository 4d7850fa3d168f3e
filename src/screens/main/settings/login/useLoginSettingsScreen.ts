/*
 * Builds the two-factor rows from the client, the owner and two feature toggles, and adds the
 * password and removal handlers. Two-factor steps start as flows through the store, whereas phone
 * and password are screens reached by navigate.
 */
import { useAppDispatch, useAppSelector, useFeatureToggle } from '@/hooks'
import type { FlowName } from '@/services'
import { navigate } from '@/services'
import { getClient, getOwner, is2FAEnabled, NavigationActions } from '@/store'
import { getVisible } from '../../MenuRow'
import { useRemoveAccount } from './useRemoveAccount'

export const useLoginSettingsScreen = () => {
  const dispatch = useAppDispatch()
  const isOn = useAppSelector((state) => is2FAEnabled(getClient(state)))
  const owner = useAppSelector(getOwner)
  const isSetupByEmail = useFeatureToggle('2fa-v3')
  const hasPhrases = useFeatureToggle('recovery-codes')
  const removeAccount = useRemoveAccount()

  const start = (flowName: FlowName) => dispatch(NavigationActions.setFlow({ flowName }))

  const twoFactorRows = getVisible([
    {
      title: '2-factor authentication',
      value: isOn ? 'On' : 'Off',
      // The disabling flow starts only when two-factor is on and '2fa-v3' is off. With that toggle
      // on, the activation flow opens in both states.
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
      // Offered only while two-factor is on and its own toggle allows it.
      onPress: () => start('client-recovery-code'),
    },
  ])

  return {
    twoFactorRows,
    ...removeAccount,
    handlePassword: () => navigate('Entities', 'ChangePasswordScreen'),
  }
}
