import type { ErrorUtils } from 'react-native'
import { launchUntil } from './harness/evaluated'
import { launch, phone, until } from './steps'

const listPackage = (files = Object.keys(require.cache)) => files.filter((file) => file.includes('@sentry/'))

const system = globalThis as unknown as {
  ErrorUtils: ErrorUtils
  HermesInternal?: { enablePromiseRejectionTracker: (options: Tracking) => void }
}

interface Tracking {
  onUnhandled: (id: number, error: unknown) => void
}

/** What had been reported when React Native ended the app. */
let atEnd: object[] | undefined

const getDevice = (): typeof import('@/device') => require('@/device')

const fail = (message: string) => system.ErrorUtils.getGlobalHandler()(new Error(message), true)

const toReport = (value: string, more: object = {}) => ({ ...more, exception: { values: [{ value }] } })

beforeEach(() => {
  phone.keys = { sentryDsn: 'https://key@crashes.brimvale.example/1' }
  // As released: a developer's build shows errors and goes on.
  Object.assign(globalThis, { __DEV__: false })
  atEnd = undefined
  system.ErrorUtils.setGlobalHandler(() => {
    atEnd = [...phone.crashReports]
  })
})

afterEach(() => {
  Reflect.deleteProperty(system, 'HermesInternal')
  jest.dontMock('../src/app/start').dontMock('@sentry/react-native').restoreAllMocks()
})

test('the native side starts first, and the package is loaded after the first screen', async () => {
  const files = await launchUntil('welcome-login-button')
  expect(phone.startedSdks).toEqual({ sentry: phone.keys.sentryDsn })
  expect(listPackage(files)).toEqual([])
  await until('the package', () => listPackage().length)
  fail('Broken later')
  expect(await until('the end', () => atEnd)).toMatchObject([toReport('Broken later', { level: 'fatal' })])
})

test('the app ends also when the package is what fails', async () => {
  jest.doMock('@sentry/react-native', () => {
    throw new Error('Broken package')
  })
  const load = () => {
    getDevice().crash.start()
    fail('Broken too')
    return () => null
  }
  await launch({ load })
  expect(atEnd).toEqual([])
})

test('an error in the first module is reported before the app ends', async () => {
  jest.doMock('../src/app/start', () => {
    throw new Error('Broken module')
  })
  const load = () => {
    // Metro wraps the first module in the same way.
    try {
      require('../src/app')
    } catch (error) {
      system.ErrorUtils.getGlobalHandler()(error, true)
    }
    return () => null
  }
  await launch({ load })
  expect(await until('the end', () => atEnd)).toMatchObject([toReport('Broken module', { level: 'fatal' })])
})

test('so is one that is thrown while the root draws', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const load = () => {
    const { crash } = getDevice()
    crash.start()
    return crash.wrap(() => {
      throw new Error('Broken drawing')
    })
  }
  await launch({ load })
  expect(await until('the end', () => atEnd)).toMatchObject([toReport('Broken drawing', { level: 'fatal' })])
})

test('what is noted before the first screen goes with the first report, in its order', async () => {
  let reject: Tracking['onUnhandled'] | undefined
  system.HermesInternal = {
    enablePromiseRejectionTracker: ({ onUnhandled }) => {
      reject = onUnhandled
    },
  }
  const load = () => {
    const { crash } = getDevice()
    crash.start()
    crash.setUser({ id: '7', reference: 'BV7' })
    for (const message of ['one', 'two']) crash.addBreadcrumb({ category: 'auth', message })
    return () => null
  }
  await launch({ load })
  expect(listPackage()).toEqual([])
  reject?.(0, new Error('Nobody caught it'))
  getDevice().crash.captureException(new Error('Caught'))
  await until('both reports', () => phone.crashReports.length === 2)

  const breadcrumbs = [{ message: 'one' }, { message: 'two' }]
  expect(phone.crashReports).toMatchObject([
    toReport('Nobody caught it', { user: { id: '7' }, breadcrumbs }),
    toReport('Caught', { user: { id: '7' } }),
  ])
})
