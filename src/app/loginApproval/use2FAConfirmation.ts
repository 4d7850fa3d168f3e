import type { RefObject } from 'react'
import { useRef, useState } from 'react'
import { Auth2FAApi, getResponseError, isRefusal, isVerdict } from '@/api'
import { crash } from '@/device'
import { useAppSelector, useAppStore, useClientIO } from '@/hooks'
import { NotificationService, session, waitForReload } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { isLeftBehind } from '@/sheets'
import { AuthActions, get2FAConfirmationData } from '@/store'
import { getUnansweredToken } from './getUnansweredToken'

/** Whether the client's reply has reached the platform, which lists a request until then. Asked after a lost answer. */
const isAnswered = async (token: string) => {
  const { ok, data } = await Auth2FAApi.getRequests()
  return ok && data?.token !== token
}

/**
 * A newer request may take the place of the one on the sheet at any time. So the tick, the answer under way
 * and the failure each name the request that they belong to.
 */
export const use2FAConfirmation = (sheetRef: RefObject<BottomSheetHandle | null>) => {
  const store = useAppStore()
  const { dispatch } = store
  const { fetchClientIO } = useClientIO()
  const request = useAppSelector(get2FAConfirmationData)
  const { token, action, device_type } = request
  const [remembered, setRemembered] = useState<string>()
  const [answering, setAnswering] = useState<string>()
  const [failed, setFailed] = useState<string>()
  const closing = useRef<string>(undefined)
  const unanswered = useRef<string>(undefined)

  const isHeld = (one?: string) => get2FAConfirmationData(store.getState()).token === one
  const canRemember = device_type === 'browser' && action === 'LOGIN'
  const isRemember = token !== undefined && remembered === token

  const answer = async (word: 'allow' | 'deny') => {
    if (!token) return
    const isSignedOut = session.watch()
    setAnswering(token)
    const remember = word === 'allow' && canRemember && isRemember
    const response = await Auth2FAApi.confirm(token, word, remember)
    const { ok, status, problem } = response
    // The same reply sent again may be refused just because the first one has arrived.
    if (!isRefusal(response)) unanswered.current = `${word} ${token}`
    const isOpen = unanswered.current === `${word} ${token}`
    const isTaken = ok || (isOpen && !isSignedOut() && (await isAnswered(token)))
    if (isSignedOut()) return
    if (isTaken) {
      dispatch(AuthActions.handle2FAToken({ token }))
      await waitForReload(fetchClientIO())
      if (isHeld(token)) sheetRef.current?.dismiss()
    } else {
      crash.captureMessage('2FA confirmation failed', { level: 'error', extra: { status, problem } })
      // A login that still waits must not be called expired: the client would think a stranger shut out.
      if (isVerdict(response)) setFailed(token)
      else NotificationService.showError(getResponseError(response))
    }
    setAnswering((current) => (current === token ? undefined : current))
  }

  const isRequestError = token !== undefined && failed === token

  return {
    request,
    canRemember,
    isRemember,
    isIO: token !== undefined && answering === token,
    isRequestError,
    setIsRemember: (isTicked: boolean) => setRemembered(isTicked ? token : undefined),
    handleAllow: () => answer('allow'),
    handleDeny: () => answer('deny'),
    /** The sheet begins to move. */
    handleAnimate: (_from: number, to: number) => {
      closing.current = to < 0 ? token : undefined
    },
    /** The sheet is closed: only the request that it showed then is dropped. */
    handleClose: () => {
      setRemembered(undefined)
      setFailed(undefined)
      // A sheet that hadn't fully opened yet tells of no movement.
      if (closing.current && !isHeld(closing.current)) return
      // A move to another screen closes every sheet, but the login still waits for an answer.
      const isWaiting = !isRequestError && getUnansweredToken(store.getState()) !== undefined
      if (isWaiting && isLeftBehind(sheetRef.current)) sheetRef.current?.present()
      else dispatch(AuthActions.set2FAConfirmationData({}))
    },
  }
}
