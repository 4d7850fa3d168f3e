import type { ReactNode } from 'react'
import { ErrorBoundary } from '@/components'
import { crash } from '@/device'
import { useAppDispatch } from '@/hooks'
import { forgetAllAnswers } from '@/store'
import { Failure } from './Failure'

/**
 * The last net, for what is thrown outside every screen and sheet. Nothing of the client is drawn then, and what
 * follows is like a start: whether the app is locked stands in the store.
 */
export const AppBoundary = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch()
  const handleError = (error: unknown) => {
    crash.captureException(error)
    dispatch(forgetAllAnswers())
  }
  const drawFailure = (retry: () => void) => (
    <Failure
      onRetry={() => {
        // Loads that were under way have been stored since.
        dispatch(forgetAllAnswers())
        retry()
      }}
    />
  )
  return (
    <ErrorBoundary onError={handleError} fallback={drawFailure}>
      {children}
    </ErrorBoundary>
  )
}
