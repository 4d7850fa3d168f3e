import type { ReactNode } from 'react'
import { ErrorBoundary } from '@/components'
import { crash } from '@/device'
import { useAppDispatch } from '@/hooks'
import { forgetAllAnswers } from '@/store'
import { Failure } from './Failure'

/**
 * Catches errors that are thrown outside every screen and sheet. Nothing of the client is drawn then. A new try is
 * like a start of the app; the lock stays, since it is kept in the store.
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
        // Deleted once more, since loads that were under way have stored their answers meanwhile.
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
