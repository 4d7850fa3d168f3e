/*
 * Holds the address history while it is edited, and saves it once it reaches back far enough. Each
 * edit passes through the trimming, so entries that are no longer needed drop off the end.
 * "Continue" adds an earlier address until 36 months or four entries are reached; after that it
 * sends the list and submits the step.
 */
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import type { AddressDraft } from '@/components'
import { emptyAddress, isUKAddress } from '@/components'
import { useAppSelector, useContactOperationsIO } from '@/hooks'
import { getOwner } from '@/store'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'
import { useValidityReport } from '../useValidityReport'
import { isValidHistory, needsEarlierAddress, toSentHistory, trimToCover } from './addressHistory'

/** Milliseconds until a new entry is laid out. */
const scrollDelay = 200

export const useAddress = ({ onSubmit, onValidationStatusChange, onEdit }: StepProps) => {
  const scrollRef = useRef<ScrollView>(null)
  const owner = useAppSelector(getOwner)
  const { isIO, setAddressesIO } = useContactOperationsIO()
  // Without stored addresses the step starts with one empty entry, so that there is a form to fill
  // in.
  const [addresses, setAddresses] = useState(() =>
    trimToCover(owner?.addresses?.length ? owner.addresses : [emptyAddress]),
  )
  const isValid = isValidHistory(addresses)
  useValidityReport(isValid, onValidationStatusChange)

  // Raising the first entry from 12 to 40 months removes all those after it, since the months
  // before them already reach 36.
  const setAddressAt = (update: Partial<AddressDraft>, index: number) => {
    onEdit()
    setAddresses((held) =>
      trimToCover(held.map((address, place) => (place === index ? { ...address, ...update } : address))),
    )
  }

  // With 20 months in a single entry, 16 are still missing and this runs instead of the save. The
  // pages behind the step are removed at once, as the history isn't complete yet.
  const addEarlierAddress = () => {
    onValidationStatusChange(false)
    setAddresses([...addresses, { ...emptyAddress, country: addresses.at(-1)?.country ?? 0 }])
    setTimeout(() => scrollRef.current?.scrollToEnd(), scrollDelay)
  }

  const save = async () => {
    if (!owner) return
    const { error } = await setAddressesIO({ addresses: toSentHistory(addresses), contact_id: owner.id })
    // A failed save leaves the entries as typed and doesn't submit the step.
    if (error) return
    trackStep('residential_address_submitted')
    onSubmit()
  }

  return {
    addresses,
    setAddressAt,
    hasOnlyUKAddresses: addresses.every(isUKAddress),
    isValid,
    isIO,
    handleContinue: needsEarlierAddress(addresses) ? addEarlierAddress : save,
    scrollRef,
  }
}
