import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { IOResult } from '@/api'
import { useRequestFetch } from '@/hooks'
import { NotificationService } from '@/services'

/** Sends an application once: Submit opens again only after a failure. */
export const useSubmission = () => {
  const { isLoading, setRequestStatus } = useRequestFetch()
  const [isSent, setIsSent] = useState(false)

  /**
   * `moveOn` answers whether the journey has taken the client to the next screen. `onEarlier` gets an earlier request
   * with other answers, if the platform turns out to have carried out that one instead.
   */
  const submit = async <Result, Request>(
    send: () => Promise<IOResult<Result>>,
    moveOn: (result: Result) => boolean,
    onEarlier?: (earlier: Request) => void,
  ) => {
    Keyboard.dismiss()
    setRequestStatus('fetch')
    const { result, error } = await send()
    if (error?.code === 'earlier_change') {
      NotificationService.showInfo(
        'Your earlier transfer request has been submitted, so this one was not sent',
      )
      onEarlier?.(error.meta?.earlier as Request)
    }
    if (error) return setRequestStatus('error')
    setIsSent(true)
    setRequestStatus(moveOn(result) ? 'success' : 'error')
  }

  return { isBusy: isLoading, isSent, submit }
}
