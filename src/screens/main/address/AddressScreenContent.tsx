import { StyleSheet } from 'react-native'
import { AddressEditor, InputMode } from '@/components'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { useAddress } from './useAddress'

const styles = StyleSheet.create({ page: { padding: Metrics.margin } })

/** All of a screen but its header: changes where the client lives now, and goes back. */
export const AddressScreenContent = () => {
  const { address, edition, changeAddress, pickAddress, isValid, isIO, handleContinue } = useAddress()
  return (
    <Layout keyboard>
      <Content scrollable style={styles.page}>
        <AddressEditor
          address={address}
          edition={edition}
          mode={InputMode.Manual}
          requireUKAddress
          onAddressUpdate={changeAddress}
          onAddressPick={pickAddress}
        />
      </Content>
      <Footer>
        <Button title="Save" block disabled={!isValid || isIO} loading={isIO} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
