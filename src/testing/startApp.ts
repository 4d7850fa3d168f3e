import type { Endpoints } from '@/services'

type Rule = import('../../platform/control/schemas').Rule
type Received = import('../../platform/control/state').Received

const noAddresses = {
  brimvale: {},
  strapi: { token: 'content-token' },
  zendesk: { sippSection: '360' },
  clientMoney: {},
}

/** Reads a picked file as a browser does; the `fetch` of the tests would lose the file's type. */
const readDataAddress = async (address: unknown) => {
  const [, type, text] = /^data:([^;]+);base64,(.*)$/.exec(String(address)) ?? []
  if (!type || !text) throw new TypeError('Failed to fetch')
  return { blob: async () => new Blob([Buffer.from(text, 'base64')], { type }) } as Response
}

/**
 * The app without its screens, as after a first start: the real store and clients against a local platform of
 * their own.
 */
export const startApp = async () => {
  // Loaded here, so that a test which only wants a record doesn't wait for all this.
  const { startPlatform } =
    jest.requireActual<typeof import('../../platform/server')>('../../platform/server')
  const { create } = jest.requireActual<typeof import('apisauce')>('apisauce')
  const { TokenService } = jest.requireActual<typeof import('@/api')>('@/api')
  const { deviceInfo } = jest.requireActual<typeof import('@/device')>('@/device')
  const { SecurityService, StoreService } = jest.requireActual<typeof import('@/services')>('@/services')
  const { createStore } = jest.requireActual<typeof import('@/store')>('@/store')

  const platform = await startPlatform({ port: 0 })
  jest.spyOn(deviceInfo.build, 'environment', 'get').mockReturnValue('test')
  jest.spyOn(deviceInfo.build, 'endpoints', 'get').mockReturnValue(noAddresses as Endpoints)
  jest.spyOn(deviceInfo, 'getPlatformAddress').mockReturnValue(platform.url)

  jest.spyOn(globalThis, 'fetch').mockImplementation(readDataAddress)

  const { store } = await createStore()
  StoreService.setStore(store)
  await SecurityService.initialize()

  const http = create({ baseURL: platform.url })
  const readRequests = async () => (await http.get<Received[]>('/__control/requests')).data ?? []
  const untilAsked = async (path: string, times = 1) => {
    const failure = new Error(`Nobody has asked ${times > 1 ? `${times} times ` : ''}for ${path} within 20 s`)
    // Shows the test's line, not this one.
    Error.captureStackTrace(failure, untilAsked)
    // The machine's own clock: tests turn `Date` and the timers.
    const end = process.uptime() + 20
    while ((await readRequests()).filter((request) => request.path === path).length < times)
      if (process.uptime() > end) throw failure
  }
  const signOut = async () => {
    StoreService.reset()
    await SecurityService.reset()
  }
  return {
    store,
    stop: () => {
      // So that no load that has failed tries again.
      StoreService.reset()
      return platform.stop()
    },
    /** On this device only: the platform isn't told. */
    signOut,
    /** As the sample client of that name. */
    logIn: (name = 'anna') => TokenService.login(`${name}@example.com`, 'Password123'),
    /** Back to the seeds, with nobody signed in. */
    reset: async () => {
      await signOut()
      await http.post('/__control/reset', {})
    },
    /** What the platform answers differently from now on. */
    addRule: (rule: Rule) => http.post('/__control/rules', rule),
    /** From now on the platform answers as usual. */
    removeRules: () => http.delete('/__control/rules'),
    /** Holds back the answers to a path, until `release`: no test goes by how long something takes. */
    hold: (path: string, rule: Omit<Rule, 'path' | 'delay'> = {}) =>
      http.post('/__control/rules', { path, delay: 600_000, ...rule }),
    release: () => http.post('/__control/release'),
    /** Waits until the platform has received so many requests to the path since the last `takeRequests`. */
    untilAsked,
    /** Merges `state` into what the platform holds of that client. */
    setClient: (email: string, state: object) => http.patch(`/__control/clients/${email}`, state),
    /** The access tokens end now, and the refresh tokens if so wished. */
    expire: (refresh = false) => http.post('/__control/expire', { refresh }),
    /** The requests since the last `takeRequests`, which the next one will give again. */
    readRequests,
    /** The requests since the last `takeRequests`, oldest first. */
    takeRequests: async () => {
      const requests = await readRequests()
      await http.delete('/__control/requests')
      return requests
    },
  }
}

export type StartedApp = Awaited<ReturnType<typeof startApp>>

/** One app for all tests of a file: it is filled in before the first, and stopped after the last. */
export const setUpApp = () => {
  const app = {} as StartedApp
  beforeAll(async () => {
    Object.assign(app, await startApp())
  })
  afterAll(() => app.stop())
  return app
}
