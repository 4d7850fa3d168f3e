import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AddressFields } from '@/services'
import { Metrics } from '@/theme'
import { SegmentedControl } from '../../ui/SegmentedControl'
import { AddressManualEdit } from './AddressManualEdit'
import { AddressSearch } from './AddressSearch'
import type { AddressDraft } from './addressDraft'
import { TimeAtAddress } from './TimeAtAddress'

export enum InputMode {
  Search = 0,
  Manual = 1,
}

interface AddressEditorProps {
  address: AddressDraft
  /** Gets what the client has changed, to be laid over the address. */
  onAddressUpdate: (update: Partial<AddressDraft>) => void
  /** Gets an address that was found by its postcode, where that is more than a change. */
  onAddressPick?: (picked: AddressFields) => void
  /** The input mode in which the editor starts. */
  mode: InputMode
  requireUKAddress?: boolean
  /** Whether an address without a time holds the client up. */
  requireTime?: boolean
  /** When this changes, the typed lines start anew from the address. */
  edition?: string
}

const modes = ['Search by postcode', 'Enter address manually']

const styles = StyleSheet.create({ editor: { gap: Metrics.grid * 6 } })

/** One address, found or typed, and the time lived there. */
export const AddressEditor = ({
  address,
  onAddressUpdate,
  onAddressPick = onAddressUpdate,
  mode: firstMode,
  requireUKAddress,
  requireTime,
  edition,
}: AddressEditorProps) => {
  const [mode, setMode] = useState(firstMode)
  return (
    <View style={styles.editor}>
      <SegmentedControl tabs={modes} selectedTabIndex={mode} selectTab={setMode} />
      {mode === InputMode.Search ? (
        <AddressSearch
          address={address}
          onSelectAddress={onAddressPick}
          onToggleInputMode={() => setMode(InputMode.Manual)}
        />
      ) : (
        <AddressManualEdit
          key={edition}
          address={address}
          requireUKAddress={requireUKAddress}
          onSelectAddress={onAddressUpdate}
        />
      )}
      <TimeAtAddress address={address} onSelectTimeAtAddress={onAddressUpdate} isRequired={requireTime} />
    </View>
  )
}
