import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

type RequestStatus = 'fetch' | 'success' | 'error'

/** Milliseconds for which the next screen slides over this one. */
const slideTime = 1000

/** Keeps a form's button busy from the press until the next screen covers it, or until the request fails. */
export const useRequestFetch = () => {
  const isFocused = useIsFocused()
  const [isLoading, setLoading] = useState(false)
  const [status, setStatus] = useState<RequestStatus>()

  const setRequestStatus = (next: RequestStatus) => {
    setStatus(next)
    if (next !== 'success') setLoading(next === 'fetch')
  }

  const isLeft = status === 'success' && !isFocused
  useEffect(() => {
    // The timer isn't cleared when the client comes back at once: the button must not stay busy.
    if (isLeft) setTimeout(() => setLoading(false), slideTime)
  }, [isLeft])

  return { isLoading, setRequestStatus }
}
