import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useAppDispatch, useFlowReport, usePushApprovalIO, useRetryAction } from '@/hooks'
import { navigate, session, wait } from '@/services'
import { AuthActions, fetch2FADetailsIO } from '@/store'
import { useCancelChallenge } from '../useCancelChallenge'

/** Milliseconds for which the client may take to answer the push. */
const timeout = 1_800_000

/** Milliseconds for which the waiting view stays once the push has been sent again. */
const sendingTime = 1000

const deny = () => navigate('Auth', 'AccessDeniedScreen')

export const useCheckPushStatusScreen = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const report = useFlowReport('CheckPushStatusScreen')
  const handleCancel = useCancelChallenge('CheckPushStatusScreen')
  const { checkPushIO, resendPushIO } = usePushApprovalIO()
  const [waitingResend, setWaitingResend] = useState(false)

  // The tries call nothing back after a sign-out, so a cancelled login can't be let in.
  const { start, stop } = useRetryAction({
    action: checkPushIO,
    onComplete: ({ state, scope }) => {
      if (state === 'DENIED') deny()
      else if (scope) dispatch(AuthActions.loginSuccess({ scope }))
    },
    onFailure: deny,
    timeout,
  })

  useEffect(() => {
    dispatch(fetch2FADetailsIO())
  }, [])

  useEffect(() => {
    if (!isFocused) return
    start()
    return stop
  }, [isFocused])

  const handleResend = async () => {
    const isSignedOut = session.watch()
    setWaitingResend(true)
    const outcome = await resendPushIO()
    const isShown = !isSignedOut() && navigation.isFocused()
    if (isShown && outcome === 'sent') {
      start()
      await wait(sendingTime)
    } else if (isShown && outcome === 'refused') {
      stop()
      deny()
    }
    setWaitingResend(false)
  }

  return { waitingResend, handleResend, handleCancel, handlePressOtherFactor: () => report('next') }
}
