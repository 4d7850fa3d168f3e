import { MissingClientData } from '@/components'
import { Content, Layout } from '@/ui'
import { MenuRow } from '../../MenuRow'
import { BiometricRow } from './BiometricRow'
import { RemoveAccountSheet } from './RemoveAccountSheet'
import { useLoginSettingsScreen } from './useLoginSettingsScreen'

/** How the client gets into the app and the account. */
export const LoginSettingsScreen = () => {
  const { rows, isClientKnown, removeAccountSheetRef } = useLoginSettingsScreen()
  return (
    <Layout safeBottom>
      <Content scrollable>
        <BiometricRow />
        {rows.map((entry) => (
          <MenuRow key={entry.title} {...entry} />
        ))}
        {!isClientKnown && <MissingClientData />}
      </Content>
      <RemoveAccountSheet ref={removeAccountSheetRef} />
    </Layout>
  )
}
