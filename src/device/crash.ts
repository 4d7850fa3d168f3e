import {
  addBreadcrumb,
  captureException,
  captureMessage,
  getIsolationScope,
  init,
  reactNativeErrorHandlersIntegration,
  reactNativeTracingIntegration,
  reactNavigationIntegration,
  setTag,
  setUser,
} from '@sentry/react-native'
import type { Spec as NativeReports } from '@sentry/react-native/dist/js/NativeRNSentry'
import type { ComponentType, ReactNode } from 'react'
import { Component, createElement } from 'react'
import type { ErrorUtils } from 'react-native'
import { TurboModuleRegistry } from 'react-native'
import { build } from './build'
import { splash } from './splash'

// Sentry's package is too large to load before the first screen shows. Metro loads a named import at its first use, and
// the first use of these is in `open`.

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
  /** Breadcrumbs hold amounts and answers, and would go with the next client's reports. */
  clearBreadcrumbs: () => void
  setUser: (user: { id: string; reference: string } | null) => void
  setTag: (name: string, value: string) => void
}

/** What React Native and its engine offer to whoever wants to hear of errors. */
const engine = globalThis as unknown as {
  ErrorUtils: ErrorUtils
  HermesInternal?: {
    enablePromiseRejectionTracker: (options: {
      allRejections: boolean
      onUnhandled: (id: number, error: unknown) => void
    }) => void
  }
}

/** For both sides of the package, the native one and that in JavaScript. */
const getOptions = () => ({
  dsn: build.keys.sentryDsn,
  environment: build.environment,
  maxBreadcrumbs: 500,
})

const isOn = () => Boolean(build.keys.sentryDsn)

let navigation: ReturnType<typeof reactNavigationIntegration> | undefined

/** What was noted before the package was loaded. */
let waiting: (() => void)[] | undefined = []

/** Loads the package, and hands it what has waited, in its order. */
const open = () => {
  if (!waiting) return
  const notes = waiting
  waiting = undefined
  navigation = reactNavigationIntegration()
  init({
    ...getOptions(),
    autoInitializeNativeSdk: false,
    integrations: [
      navigation,
      reactNativeTracingIntegration(),
      reactNativeErrorHandlersIntegration({ onunhandledrejection: false }),
    ],
    enableUserInteractionTracing: false,
    tracesSampleRate: 1,
    attachScreenshot: false,
    debug: false,
    beforeSend: (event) => ({
      ...event,
      breadcrumbs: event.breadcrumbs?.filter(({ category }) => category !== 'http'),
    }),
  })
  for (const note of notes) note()
}

/** For what only goes along with a later report: it waits until the first screen is drawn. */
const note = (tell: () => void) => {
  if (!isOn()) return
  if (waiting) waiting.push(tell)
  else tell()
}

/** A report itself doesn't wait: the app may never draw its first screen. */
const report = (tell: () => void) => {
  if (!isOn()) return
  note(tell)
  open()
}

/** Starts the native side by hand: the package would do so only once it is loaded, and miss earlier native crashes. */
const startNative = () =>
  TurboModuleRegistry.get<NativeReports>('RNSentry')
    ?.initNativeSdk({ ...getOptions(), enableAutoPerformanceTracing: true, enableNetworkBreadcrumbs: false })
    .catch(crash.captureException)

/**
 * Loads the package at the first error. React Native's own handler ends the app, so the package puts its handler in
 * front, and calls the other once the report is safe.
 */
const watchErrors = () => {
  const { ErrorUtils } = engine
  const end = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (!waiting) return end(error, isFatal)
    try {
      open()
    } catch {
      // What has failed may be something that the package needs.
    }
    ErrorUtils.getGlobalHandler()(error, isFatal)
  })
}

/** Stays in place of the package's own tracker, which would start late and know nothing of the earlier promises. */
const watchRejections = () =>
  engine.HermesInternal?.enablePromiseRejectionTracker({
    allRejections: true,
    onUnhandled: (_, error) =>
      report(() => captureException(error, { mechanism: { handled: true, type: 'onunhandledrejection' } })),
  })

/** Reports errors outside every error boundary: React would tell only the system, which ends the app. */
class Root extends Component<{ children: ReactNode }> {
  override componentDidCatch(error: unknown) {
    engine.ErrorUtils.getGlobalHandler()(error, true)
  }

  override render() {
    return this.props.children
  }
}

/** Crash reports. Without an address to send them to, nothing leaves the phone. */
export const crash: CrashReports = {
  start: () => {
    if (!isOn()) return
    startNative()
    watchErrors()
    watchRejections()
    splash.hidden.then(open)
  },
  wrap: (root) => (props) => createElement(Root, null, createElement(root, props)),
  attachNavigation: (container) => note(() => navigation?.registerNavigationContainer(container)),
  captureException: (error) => report(() => captureException(error)),
  captureMessage: (message, context) => report(() => captureMessage(message, context)),
  addBreadcrumb: (breadcrumb) => {
    const timestamp = Date.now() / 1000
    note(() => addBreadcrumb({ timestamp, ...breadcrumb }))
  },
  clearBreadcrumbs: () => note(() => getIsolationScope().clearBreadcrumbs()),
  setUser: (user) => note(() => setUser(user)),
  setTag: (name, value) => note(() => setTag(name, value)),
}
