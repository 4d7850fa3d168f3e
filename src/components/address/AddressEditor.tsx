import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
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
  /** The input mode in which the editor starts. */
  mode: InputMode
  requireUKAddress?: boolean
  /** When this changes, the fields start anew from the address. */
  edition?: string
}

const modes = ['Search by postcode', 'Enter address manually']

const styles = StyleSheet.create({ editor: { gap: Metrics.grid * 6 } })

/** One address, found or typed, and the time lived there. */
export const AddressEditor = ({
  address,
  onAddressUpdate,
  mode: firstMode,
  requireUKAddress,
  edition,
}: AddressEditorProps) => {
  const [mode, setMode] = useState(firstMode)
  return (
    <View style={styles.editor}>
      <SegmentedControl tabs={modes} selectedTabIndex={mode} selectTab={setMode} />
      {mode === InputMode.Search ? (
        <AddressSearch
          address={address}
          onSelectAddress={onAddressUpdate}
          onToggleInputMode={() => setMode(InputMode.Manual)}
        />
      ) : (
        <AddressManualEdit
          key={`lines ${edition}`}
          address={address}
          requireUKAddress={requireUKAddress}
          onSelectAddress={onAddressUpdate}
        />
      )}
      <TimeAtAddress key={`time ${edition}`} address={address} onSelectTimeAtAddress={onAddressUpdate} />
    </View>
  )
}
