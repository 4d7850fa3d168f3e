import { useEffect, useState } from 'react'
import { defaultErrorMessage, PostcodesApi } from '@/api'
import { useAppStore } from '@/hooks'
import type { AddressFields } from '@/services'
import { NotificationService, session } from '@/services'
import { getCountries } from '@/store'
import { toClientAddress } from './toClientAddress'

/** The addresses of a postcode; an answer for one that has been replaced since is dropped. */
export const useAddressList = (postcode: string | undefined) => {
  const { getState } = useAppStore()
  const [addressList, setAddressList] = useState<AddressFields[]>([])
  const [fetching, setFetching] = useState(false)

  useEffect(() => {
    if (postcode === undefined) return
    let isLatest = true
    const find = async () => {
      const countries = getCountries(getState())
      // While the new postcode loads, the addresses of the one before must not be picked.
      setAddressList([])
      setFetching(true)
      const isSignedOut = session.watch()
      const { ok, data } = await PostcodesApi.searchByPostcode(postcode)
      if (!isLatest || isSignedOut()) return
      // Without a message, an empty sheet would look as if it was still loading.
      if (!ok) NotificationService.showError(defaultErrorMessage)
      const found = (ok && data) || []
      setAddressList(found.map((address) => toClientAddress(address, postcode, countries)))
      setFetching(false)
    }
    find()
    return () => {
      isLatest = false
    }
  }, [postcode])

  return { fetching, addressList }
}
