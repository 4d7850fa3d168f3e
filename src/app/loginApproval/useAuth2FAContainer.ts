import type { RefObject } from 'react'
import { useEffect } from 'react'
import { useAppLock, useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { get2FAConfirmationData } from '@/store'
import { getUnansweredToken } from './getUnansweredToken'
import { endUncovering, uncoverRequest } from './uncoverRequest'

/** Opens the sheet for each new request, and closes it when there is none left to show. */
export const useAuth2FAContainer = (sheetRef: RefObject<BottomSheetHandle | null>) => {
  const unanswered = useAppSelector(getUnansweredToken)
  useEffect(() => {
    if (unanswered) sheetRef.current?.present()
  }, [unanswered])

  const isHeld = useAppSelector((state) => Boolean(get2FAConfirmationData(state).token))
  useEffect(() => {
    if (isHeld) return
    sheetRef.current?.dismiss()
    endUncovering()
  }, [isHeld])

  // The lock has taken the page away already. It must not bring that back above the sheet.
  const { isPinUnlockNeeded } = useAppLock()
  useEffect(() => {
    if (isPinUnlockNeeded && unanswered) uncoverRequest()
  }, [isPinUnlockNeeded, unanswered])
}
