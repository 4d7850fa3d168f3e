/*
 * Picking a postcode in the first sheet stores it and opens the second sheet, which lists the
 * addresses for it; picking one there clears the postcode and hands the address to the parent. The
 * picked address is not kept here: the box is drawn from the `address` prop, so it changes only
 * once the parent passes the new one. While a postcode is held, the field shows it and the box is
 * hidden. Dismissing the second sheet without a pick brings back the box of the address as it was.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AddressFields } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { PressableField } from '../../fields/PressableField'
import { AddressListSheet } from '../../sheets/address/AddressListSheet'
import { PostcodesSheet } from '../../sheets/address/PostcodesSheet'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { TextButton } from '../../ui/TextButton'

interface AddressSearchProps {
  /**
   * An empty `street` hides the box, even if the city or postcode is filled in.
   */
  address: AddressFields
  onSelectAddress: (address: AddressFields) => void
  onToggleInputMode: () => void
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    search: { gap: margin },
    box: {
      padding: margin,
      paddingBottom: grid,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid * 2,
      backgroundColor: colors.minor,
    },
    unknown: { color: colors.statusError },
    edit: { alignSelf: 'flex-start', marginLeft: -grid * 2 },
  })

/** Finds a UK address in two steps: its postcode, then one of the addresses there. */
export const AddressSearch = ({ address, onSelectAddress, onToggleInputMode }: AddressSearchProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const postcodesRef = useRef<BottomSheetHandle>(null)
  const addressesRef = useRef<BottomSheetHandle>(null)
  // Set only while its addresses are listed. At any other time the box shows the address that would be saved.
  const [postcode, setPostcode] = useState<string>()

  // The sheet gets the postcode as a prop from the render that this state change causes; `present`
  // only opens it and carries no data.
  const listAddresses = (chosen: string) => {
    setPostcode(chosen)
    addressesRef.current?.present()
  }
  // Clearing the postcode lets the box return without waiting for the sheet to close. If
  // `onDismiss` follows, it sets the same undefined again.
  const selectAddress = (picked: AddressFields) => {
    setPostcode(undefined)
    onSelectAddress(picked)
  }
  // An empty string is falsy, so a missing part is named in the error colour instead of leaving a
  // gap: an empty city beside the postcode "N1" reads "Unknown city N1".
  const orUnknown = (text: string, unknown: string) =>
    text || <Typography style={styles.unknown}>{unknown}</Typography>

  return (
    <View style={styles.search}>
      <PressableField
        label="Postcode"
        value={postcode ?? ''}
        onPress={() => postcodesRef.current?.present()}
        testID="postcode-field"
      />
      {postcode === undefined && Boolean(address.street) && (
        <View style={styles.box} testID="found-address">
          <Typography>{address.street}</Typography>
          {Boolean(address.street2) && <Typography>{address.street2}</Typography>}
          <Typography>
            {orUnknown(address.city, 'Unknown city')}
            {'\u00a0'}
            {orUnknown(address.postcode, 'Unknown postcode')}
          </Typography>
          <View style={styles.edit}>
            <TextButton title="Edit address" onPress={onToggleInputMode} />
          </View>
        </View>
      )}
      <PostcodesSheet ref={postcodesRef} onSelectPostcode={listAddresses} />
      <AddressListSheet
        ref={addressesRef}
        postcode={postcode}
        onSelectAddress={selectAddress}
        onDismiss={() => setPostcode(undefined)}
      />
    </View>
  )
}
