import type { ReactNode } from 'react'
import { useEffect, useRef } from 'react'
import { defaultErrorMessage } from '@/api'
import { ErrorBoundary } from '@/components'
import { crash } from '@/device'
import { useAppSelector } from '@/hooks'
import { NotificationService } from '@/services'
import { getLastFetchedAt } from '@/store'

/** Milliseconds. Nobody opens a sheet again so soon, so a second error means that it can't even be drawn closed. */
const atOnce = 1000

/**
 * The error boundary of a sheet that no screen owns. A sheet that throws closes with a toast and can be opened again.
 * If it throws even while closed, it is left out until all data have been loaded anew.
 */
export const SheetBoundary = ({ children }: { children: ReactNode }) => {
  const boundary = useRef<ErrorBoundary>(null)
  const failedAt = useRef(0)
  const refreshedAt = useAppSelector((state) => getLastFetchedAt(state, 'all-contact-data'))
  useEffect(() => {
    if (refreshedAt && failedAt.current) boundary.current?.retry()
  }, [refreshedAt])

  const handleError = (error: unknown) => {
    crash.captureException(error)
    const isRepeat = Math.abs(Date.now() - failedAt.current) < atOnce
    failedAt.current = Date.now()
    if (isRepeat) return
    NotificationService.showError(defaultErrorMessage)
    boundary.current?.retry()
  }

  return (
    <ErrorBoundary ref={boundary} onError={handleError}>
      {children}
    </ErrorBoundary>
  )
}
