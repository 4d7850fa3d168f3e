/*
 * Lists the ways into the app, from biometrics and password to the two-factor rows, with account
 * removal last. The rows that depend on client data sit inside Known, while the others don't wait
 * for it. Row titles are their keys, so they must differ.
 */
import { Known } from '@/components'
import { Content, Layout } from '@/ui'
import { MenuRow } from '../../MenuRow'
import { BiometricRow } from './BiometricRow'
import { RemoveAccountSheet } from './RemoveAccountSheet'
import { useLoginSettingsScreen } from './useLoginSettingsScreen'

/** How the client gets into the app and the account. */
export const LoginSettingsScreen = () => {
  const { twoFactorRows, removeAccountSheetRef, handlePassword, handleRemoveAccount } =
    useLoginSettingsScreen()
  return (
    <Layout safeBottom>
      <Content scrollable>
        <BiometricRow />
        <MenuRow title="Change password" onPress={handlePassword} />
        <Known needs={['client', 'contacts', 'features']}>
          {twoFactorRows.map((entry) => (
            <MenuRow key={entry.title} {...entry} />
          ))}
        </Known>
        <MenuRow title="Remove my account" hasArrow={false} onPress={handleRemoveAccount} />
      </Content>
      <RemoveAccountSheet ref={removeAccountSheetRef} />
    </Layout>
  )
}
