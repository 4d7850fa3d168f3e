import { phone } from './phone'

/** What `requireNativeModule(name)` of an Expo package gives. */
export const fakeExpoModule = (name: string, module: object) => {
  Object.assign(Reflect.get(globalThis, 'expo').modules, { [name]: { removeListeners: () => {}, ...module } })
}

/** What `NativeModules[name]` and `TurboModuleRegistry.get(name)` give. */
export const fakeNativeModule = (name: string, module: object) => {
  const modules = require('react-native/Libraries/BatchedBridge/NativeModules').default
  const value = { addListener: () => {}, removeListeners: () => {}, ...module }
  Object.defineProperty(modules, name, { value, configurable: true })
}

/** An event from the native side. */
export const emit = (name: string, payload?: unknown) => {
  require('react-native').DeviceEventEmitter.emit(name, payload)
}

export const setAppState = (state: typeof phone.state) => {
  // An iPhone tells of each step on the way out.
  if (phone.system === 'ios' && phone.state === 'active' && state === 'background') setAppState('inactive')
  phone.state = state
  emit('appStateDidChange', { app_state: state })
}

/** A native call answers in a later turn, and never to an app that has ended. */
export const later = <T>(answer: () => T) => new Promise((resolve) => setImmediate(resolve)).then(answer)

/** Under a question of its own an iPhone's app is inactive, and active again only after the answer. */
export const duringQuestion = async <T>(ask: () => T | Promise<T>) => {
  if (phone.system === 'android') return ask()
  setAppState('inactive')
  const answer = await ask()
  later(() => {
    if (phone.state === 'inactive') setAppState('active')
  })
  return answer
}

const endings: (() => void)[] = []

/** For what the system cleans up behind an app. */
export const onProcessEnd = (end: () => void) => {
  endings.push(end)
}

export const endProcess = () => {
  for (const end of endings.splice(0)) end()
}

type Guarded = keyof typeof phone.permissions

export const getPermission = async (name: Guarded) => {
  const status = phone.permissions[name]
  return { status, granted: status === 'granted', canAskAgain: status !== 'denied', expires: 'never' }
}

export const requestPermission = async (name: Guarded) => {
  if (phone.permissions[name] === 'undetermined')
    await duringQuestion(() => {
      phone.permissions[name] = phone.allows ? 'granted' : 'denied'
    })
  return getPermission(name)
}
