// Requests in tests leave through Node.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'))
jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'))
jest.mock('@gorhom/portal', () => ({ usePortal: () => ({ removePortal: () => {} }) }))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('idb-keyval', () => {
  const records = new Map()
  const storeOf = new Map()
  return {
    // As in a page that is left at once: what isn't ended by its own code never takes place.
    createStore: () => async (_mode, act) => {
      const changes = []
      return act({
        put: (value, key) => void changes.push(() => void records.set(key, value)),
        delete: (key) => void changes.push(() => void records.delete(key)),
        transaction: { commit: () => changes.forEach((change) => void change()) },
      })
    },
    promisifyRequest: async () => undefined,
    get: async (key) => records.get(key),
    set: async (key, value, store) => {
      records.set(key, value)
      storeOf.set(key, store)
    },
    del: async (key) => void records.delete(key),
    entries: async () => [...records],
    clear: async (store) => {
      for (const key of records.keys()) if (!store || storeOf.get(key) === store) records.delete(key)
    },
  }
})
// The build's settings; their addresses lead nowhere.
jest.mock('./src/device/ownConfig', () => ({ ownConfig: require('./app.config').default }))

// A phone's views have a number, by which animations find them. Else React is asked, which a strict tree forbids.
require('@react-native/jest-preset/jest/MockNativeMethods').default._nativeTag = 1

// No test finds what another one has stored.
beforeEach(() => require('idb-keyval').clear())

// Half a second that only tests which draw need.
if (expect.getState().testPath.endsWith('.tsx')) {
  // What a test has drawn outlives it for a moment: an answer that comes just then is no reason to warn.
  const setWarning = (isWanted) => () => {
    globalThis.IS_REACT_ACT_ENVIRONMENT = isWanted
  }
  beforeEach(setWarning(true))
  afterEach(setWarning(false))
  require('react-native-reanimated').setUpTests()
  // On a busy machine what a test waits for may take more than the usual second.
  require('@testing-library/react-native').configure({ asyncUtilTimeout: 20_000 })
}

// What has failed is asked for again by itself, for as long as its client stays.
afterAll(() => require('./src/services/session').session.end())
