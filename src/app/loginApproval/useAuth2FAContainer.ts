import type { RefObject } from 'react'
import { useEffect } from 'react'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import type { RootState } from '@/store'
import { get2FAConfirmationData, isFullyAuthorized } from '@/store'

const getToken = (state: RootState) => get2FAConfirmationData(state).token

/** Of the request that waits for this client's word. */
const getUnansweredToken = (state: RootState) => {
  const token = getToken(state)
  const isAnswered = token !== undefined && token in state.auth.confirmationTokens
  return isFullyAuthorized(state) && !isAnswered ? token : undefined
}

/** Opens the sheet for each new request, and closes it when there is none left to show. */
export const useAuth2FAContainer = (sheetRef: RefObject<BottomSheetHandle | null>) => {
  const unanswered = useAppSelector(getUnansweredToken)
  useEffect(() => {
    if (unanswered) sheetRef.current?.present()
  }, [unanswered])

  const isHeld = useAppSelector((state) => Boolean(getToken(state)))
  useEffect(() => {
    if (!isHeld) sheetRef.current?.dismiss()
  }, [isHeld])
}
