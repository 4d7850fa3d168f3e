import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { IOResult } from '@/api'
import { useRequestFetch } from '@/hooks'
import { NotificationService } from '@/services'

/** Sends an application once: Submit opens again only after a failure. */
export const useSubmission = () => {
  const { isLoading, setRequestStatus } = useRequestFetch()
  const [isSent, setIsSent] = useState(false)

  /** `moveOn` answers whether the journey has taken the client to the next screen. */
  const submit = async <Result>(
    send: () => Promise<IOResult<Result>>,
    moveOn: (result: Result) => boolean,
  ) => {
    Keyboard.dismiss()
    setRequestStatus('fetch')
    const { result, error } = await send()
    if (error?.code === 'earlier_change')
      NotificationService.showError(
        'Your earlier transfer request has been submitted, so this one was not sent',
      )
    if (error) return setRequestStatus('error')
    setIsSent(true)
    setRequestStatus(moveOn(result) ? 'success' : 'error')
  }

  return { isBusy: isLoading, isSent, submit }
}
