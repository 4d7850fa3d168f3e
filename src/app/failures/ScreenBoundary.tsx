import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useState } from 'react'
import { ErrorBoundary } from '@/components'
import { crash, useScene } from '@/device'
import { useAppDispatch, useAppStore, useBackBlocker } from '@/hooks'
import { AppActions, forgetPageAnswers, getCurrentFlow } from '@/store'
import { Failure } from './Failure'
import { useAfterRefresh } from './useAfterRefresh'
import { useWayOut } from './useWayOut'

interface BoundaryProps {
  isOneWay?: boolean
  children: ReactNode
}

const ScreenFailure = ({ retry, isOneWay }: { retry: () => void; isOneWay: boolean }) => {
  const { dispatch, getState } = useAppStore()
  const leave = useWayOut(isOneWay)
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

/** Stands before the screen, so that a press of back first reaches what the screen itself has opened. */
const BackBlocker = () => {
  useBackBlocker()
  return null
}

/** Stands around every screen: one that throws takes only itself down. */
export const ScreenBoundary = ({ isOneWay = false, children }: BoundaryProps) => {
  useScene(useIsFocused())
  const dispatch = useAppDispatch()
  const handleError = (error: unknown) => {
    crash.captureException(error)
    dispatch(forgetPageAnswers())
  }
  return (
    <>
      {isOneWay && <BackBlocker />}
      <ErrorBoundary
        onError={handleError}
        fallback={(retry) => <ScreenFailure retry={retry} isOneWay={isOneWay} />}
      >
        {children}
      </ErrorBoundary>
    </>
  )
}

/** The tabs' `screenLayout`. */
export const withScreenBoundary = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
)
