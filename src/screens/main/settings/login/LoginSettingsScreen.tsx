import { Content, Layout } from '@/ui'
import { MenuRow } from '../../MenuRow'
import { BiometricRow } from './BiometricRow'
import { RemoveAccountSheet } from './RemoveAccountSheet'
import { useLoginSettingsScreen } from './useLoginSettingsScreen'

/** How the client gets into the app and the account. */
export const LoginSettingsScreen = () => {
  const { rows, removeAccountSheetRef } = useLoginSettingsScreen()
  return (
    <Layout safeBottom>
      <Content scrollable>
        <BiometricRow />
        {rows.map((entry) => (
          <MenuRow key={entry.title} {...entry} />
        ))}
      </Content>
      <RemoveAccountSheet ref={removeAccountSheetRef} />
    </Layout>
  )
}
