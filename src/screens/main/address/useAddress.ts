import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { AddressDraft } from '@/components'
import { emptyAddress, isUKAddress, isWholeAddress } from '@/components'
import { useAppSelector, useContactOperationsIO } from '@/hooks'
import { getCurrentAddress } from '@/services'
import { getOwner } from '@/store'

export const useAddress = () => {
  const navigation = useNavigation()
  const owner = useAppSelector(getOwner)
  const { isIO, createAddressIO } = useContactOperationsIO()
  const stored: AddressDraft = getCurrentAddress(owner?.addresses ?? []) ?? emptyAddress
  // The store is followed only until the first edit: a reload must not replace what the client types.
  const [edit, setEdit] = useState<{ from: AddressDraft; address: AddressDraft }>()
  const address = edit?.address ?? stored

  const setAddress = (update: Partial<AddressDraft>) =>
    setEdit((held = { from: stored, address: stored }) => ({
      ...held,
      address: { ...held.address, ...update },
    }))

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
    edition: JSON.stringify(edit?.from ?? stored),
    setAddress,
    isValid: isWholeAddress(address) && isUKAddress(address),
    isIO,
    handleContinue,
  }
}
