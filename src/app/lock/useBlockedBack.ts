import { useEffect } from 'react'
import { back } from '@/device'
import { navigationRef } from '@/services'

const ignore = () => true

/** The back button does nothing while the component is shown. */
export const useBlockedBack = () => {
  useEffect(() => {
    let remove = back.add(ignore)
    // A screen that opens below, such as by a link, adds its own handler, and the last one is asked first.
    const stopListening = navigationRef.addListener('state', () => {
      remove()
      remove = back.add(ignore)
    })
    return () => {
      stopListening()
      remove()
    }
  }, [])
}
