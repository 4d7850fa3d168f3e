/*
 * Shows the addresses of one postcode as rows in a bottom sheet and hands the pressed one to the
 * owner. `useAddressList` looks them up again when `postcode` changes, and empties the list while
 * it waits and after a failure, so the sheet then stands without rows. Dragging is turned off,
 * which is why the header offers its cancel text.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AddressFields } from '@/services'
import { getAddressString } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Touchable } from '../../ui/Touchable'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { useAddressList } from './useAddressList'

type AddressListSheetProps = {
  ref?: Ref<BottomSheetHandle>
  /**
   * Undefined starts no look-up, so the sheet can be mounted before a postcode is known.
   */
  postcode?: string
  onSelectAddress: (address: AddressFields) => void
  /** Called once the sheet has closed, with or without a choice. */
  onDismiss?: () => void
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { backgroundColor: colors.background, paddingHorizontal: margin, paddingVertical: grid * 3 },
  })

/** Lets the client pick an address of a postcode. */
export const AddressListSheet = ({ ref, postcode, onSelectAddress, onDismiss }: AddressListSheetProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { border } = useTheme().theme.colors
  // Used as padding below the last row, which keeps it clear of the phone's bottom edge when
  // scrolled to the end.
  const { bottom } = useSafeAreaInsets()
  const sheetRef = useSheetRef(ref)
  const { addressList } = useAddressList(postcode)
  return (
    <BottomSheet
      ref={sheetRef}
      onDismiss={onDismiss}
      headerProps={{ hasCancel: true }}
      enablePanDownToClose={false}
      enableHandlePanningGesture={false}
      enableContentPanningGesture={false}
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {addressList.map((address, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two flats can share all that the lookup tells of them
            key={`${getAddressString(address)} ${index}`}
            accessibilityLabel={getAddressString(address)}
            android_ripple={{ color: border }}
            onPress={() => {
              // The owner gets the address before the sheet is told to close, so the choice is
              // already known when `onDismiss` comes.
              onSelectAddress(address)
              sheetRef.current?.dismiss()
            }}
            style={styles.row}
          >
            <Typography>{getAddressString(address)}</Typography>
          </Touchable>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
