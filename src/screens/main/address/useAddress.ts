import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { AddressDraft } from '@/components'
import { emptyAddress, isUKAddress, isWholeAddress } from '@/components'
import { useAppSelector, useContactOperationsIO } from '@/hooks'
import type { AddressFields } from '@/services'
import { getCurrentAddress } from '@/services'
import { getOwner } from '@/store'

interface Edit {
  /** The stored address, or one that the client has picked by its postcode. */
  from: AddressDraft
  changes: Partial<AddressDraft>
}

const spell = (postcode?: string | null) => (postcode ?? '').replace(/\s/g, '').toLowerCase()

/** Another postcode is another home, to which the time at the old one doesn't apply. */
const toAddress = ({ from, changes }: Edit): AddressDraft => {
  const hasMoved = spell(changes.postcode ?? from.postcode) !== spell(from.postcode)
  const noTime = { years: undefined, months: undefined, months_at_address: 0 }
  return { ...from, ...(hasMoved && noTime), ...changes }
}

export const useAddress = () => {
  const navigation = useNavigation()
  const owner = useAppSelector(getOwner)
  const { isIO, createAddressIO } = useContactOperationsIO()
  const stored: AddressDraft = getCurrentAddress(owner?.addresses ?? []) ?? emptyAddress
  // The store is followed only until the first edit: a reload must not replace what the client types.
  const [edit, setEdit] = useState<Edit>()
  const { from, changes } = edit ?? { from: stored, changes: {} }
  const address = toAddress({ from, changes })

  const changeAddress = (update: Partial<AddressDraft>) =>
    setEdit((held = { from: stored, changes: {} }) => ({ ...held, changes: { ...held.changes, ...update } }))

  const pickAddress = (picked: AddressFields) =>
    setEdit({ from: { ...emptyAddress, ...picked }, changes: {} })

  /** Saves a new address, also when the client has only corrected the old one. */
  const handleContinue = async () => {
    if (!owner) return
    const { id: _, ...fields } = address
    const { error } = await createAddressIO({
      address: { ...fields, is_current: true },
      contact_id: owner.id,
    })
    if (!error && navigation.isFocused()) navigation.goBack()
  }

  return {
    address,
    edition: JSON.stringify(from),
    changeAddress,
    pickAddress,
    isValid: isWholeAddress(address) && isUKAddress(address),
    isIO,
    handleContinue,
  }
}
