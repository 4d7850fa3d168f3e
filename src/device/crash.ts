import * as Sentry from '@sentry/react-native'
import type { ComponentType } from 'react'
import { build } from './build'

type Data = Record<string, unknown>

export type CrashReports = {
  start: () => void
  /** Wraps the app's root component, so that errors while drawing are reported too. */
  wrap: <P extends Record<string, unknown>>(root: ComponentType<P>) => ComponentType<P>
  /** Names the transactions after the screens of this navigation container. */
  attachNavigation: (container: unknown) => void
  captureException: (error: unknown) => void
  captureMessage: (
    message: string,
    context?: { level?: 'error' | 'warning' | 'info'; fingerprint?: string[]; extra?: Data },
  ) => void
  addBreadcrumb: (breadcrumb: { category: string; message: string; data?: Data }) => void
  /** They hold amounts and answers, and would go with the next client's reports. */
  clearBreadcrumbs: () => void
  setUser: (user: { id: string; reference: string } | null) => void
  setTag: (name: string, value: string) => void
}

const navigation = Sentry.reactNavigationIntegration()

/** Crash reports. Without an address to send them to, nothing leaves the phone. */
export const crash: CrashReports = {
  start: () => {
    const { sentryDsn } = build.keys
    Sentry.init({
      dsn: sentryDsn,
      enabled: Boolean(sentryDsn),
      environment: build.environment,
      integrations: [navigation, Sentry.reactNativeTracingIntegration()],
      enableUserInteractionTracing: false,
      tracesSampleRate: 1,
      attachScreenshot: false,
      maxBreadcrumbs: 500,
      debug: false,
      beforeSend: (event) => ({
        ...event,
        breadcrumbs: event.breadcrumbs?.filter(({ category }) => category !== 'http'),
      }),
    })
  },
  wrap: (root) => Sentry.wrap(root),
  attachNavigation: (container) => navigation.registerNavigationContainer(container),
  captureException: (error) => {
    Sentry.captureException(error)
  },
  captureMessage: (message, context) => {
    Sentry.captureMessage(message, context)
  },
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  clearBreadcrumbs: () => {
    Sentry.getIsolationScope().clearBreadcrumbs()
  },
  setUser: (user) => Sentry.setUser(user),
  setTag: (name, value) => Sentry.setTag(name, value),
}
