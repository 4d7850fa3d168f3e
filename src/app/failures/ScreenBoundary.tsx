import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useState } from 'react'
import { ErrorBoundary } from '@/components'
import { crash, useScene } from '@/device'
import { useAppDispatch, useAppStore } from '@/hooks'
import { AppActions, forgetPageAnswers, getCurrentFlow } from '@/store'
import { Failure } from './Failure'
import { useAfterRefresh } from './useAfterRefresh'
import { useWayOut } from './useWayOut'

const ScreenFailure = ({ retry }: { retry: () => void }) => {
  const { dispatch, getState } = useAppStore()
  const leave = useWayOut()
  // A journey's screen may send something as it opens: drawn anew, it would send that again.
  const [canRetry] = useState(() => !leave || !getCurrentFlow(getState()))
  useAfterRefresh(canRetry ? retry : undefined)

  const loadAnewAnd = (goOn: () => void) => () => {
    dispatch(forgetPageAnswers())
    dispatch(AppActions.refresh({ isForced: true }))
    goOn()
  }

  return (
    <Failure
      onRetry={canRetry ? loadAnewAnd(retry) : undefined}
      onBack={leave ? loadAnewAnd(leave) : undefined}
    />
  )
}

const ScreenBoundary = ({ children }: { children: ReactNode }) => {
  useScene(useIsFocused())
  const dispatch = useAppDispatch()
  const handleError = (error: unknown) => {
    crash.captureException(error)
    dispatch(forgetPageAnswers())
  }
  return (
    <ErrorBoundary onError={handleError} fallback={(retry) => <ScreenFailure retry={retry} />}>
      {children}
    </ErrorBoundary>
  )
}

/** Every navigator's `screenLayout`: a screen that throws takes only itself down. */
export const withScreenBoundary = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
)
