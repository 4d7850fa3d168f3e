/*
 * Lists the client's contact and bank details, read from the store, as labelled rows. It takes no
 * props, so the screens that view and change the details show the same list.
 */
import { StyleSheet, View } from 'react-native'
import { InfoField } from '@/components'
import { useAppSelector } from '@/hooks'
import { getAddressString, getName } from '@/services'
import { getNominatedAccount, getOwner } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'

const styles = StyleSheet.create({ list: { gap: Metrics.grid * 5 } })

/** What the platform holds of the client. */
export const PersonalInformation = () => {
  const owner = useAppSelector(getOwner)
  const account = useAppSelector(getNominatedAccount)
  // Just the first address is shown.
  const address = owner?.addresses?.[0]
  // The rows appear in this order, and each label is also the React key, so labels must differ. A
  // missing owner or account leaves the label in place without a value.
  const rows = {
    Address: getAddressString(address),
    Name: getName(owner),
    Phone: owner?.phone,
    Email: owner?.email,
    'Bank sort code': account?.sort_code,
    'Bank account Number': account?.account_number,
  }
  return (
    <View style={styles.list}>
      <Heading>Please review your personal information</Heading>
      {Object.entries(rows).map(([label, value]) => (
        <InfoField key={label} label={label}>
          {value}
        </InfoField>
      ))}
    </View>
  )
}
