import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

type RequestStatus = 'fetch' | 'success' | 'error'

/** Milliseconds for which the next screen slides over this one. */
const slideTime = 1000

/** Keeps a form's button busy from the press until the next screen covers it, or until the request fails. */
export const useRequestFetch = () => {
  const isFocused = useIsFocused()
  const [status, setRequestStatus] = useState<RequestStatus>()

  const isLeft = status === 'success' && !isFocused
  useEffect(() => {
    // The timer isn't cleared when the client comes back at once: the button must not stay busy. By the time it ends the
    // next request may be on its way.
    if (isLeft) setTimeout(() => setRequestStatus((now) => (now === 'fetch' ? now : undefined)), slideTime)
  }, [isLeft])

  return { isLoading: status === 'fetch' || status === 'success', setRequestStatus }
}
