import { crash, deviceInfo, secure } from '@/device'
import { SecurityCache } from './SecurityCache'

const { environment } = deviceInfo.build

const names = {
  accessToken: `${environment}_access_token`,
  refreshToken: `${environment}_refresh_token`,
  pin: `${environment}_pin`,
  attemptsCount: `${environment}_attempts_count`,
}
const deviceIdName = `${environment}_installation_device_id`

type Secret = keyof typeof names

const secrets = Object.keys(names) as Secret[]

const cache = new SecurityCache()

let lastWrite: Promise<unknown> = Promise.resolve()

/** One write after the other: what is written just before a sign-out must not outlive it. */
const inOrder = (write: () => Promise<unknown>) => {
  const result = lastWrite.then(write)
  lastWrite = result.catch(() => undefined)
  return result
}

const keep = async (secret: Secret, value: string) => {
  cache[secret] = value
  try {
    await inOrder(() => secure.setItem(names[secret], value))
  } catch (error) {
    // What couldn't be stored is forgotten, except the number of wrong attempts: with a full disk they could
    // otherwise go on without end.
    if (cache[secret] === value && secret !== 'attemptsCount') cache[secret] = null
    crash.captureException(error)
  }
}

const readDeviceId = async () => {
  try {
    return await secure.getItem(deviceIdName)
  } catch (error) {
    crash.captureException(error)
    return null
  }
}

const makeDeviceId = async () => {
  const id = await deviceInfo.getAndroidId()
  inOrder(() => secure.setItem(deviceIdName, id)).catch(crash.captureException)
  return id
}

/** The secrets of this installation: tokens, passcode, wrong attempts and the device id. Never throws. */
export class SecurityService {
  static async initialize() {
    await Promise.all([SecurityService.initDeviceId(), SecurityService.readSecrets()])
  }

  private static async readSecrets() {
    try {
      const values = await Promise.all(secrets.map((secret) => secure.getItem(names[secret])))
      secrets.forEach((secret, at) => {
        cache[secret] = values[at] ?? null
      })
    } catch (error) {
      await SecurityService.reset()
      crash.captureException(error)
    }
  }

  /** Forgets all but the device id. */
  static async reset() {
    cache.reset()
    try {
      await inOrder(() => Promise.all(secrets.map((secret) => secure.deleteItem(names[secret]))))
    } catch (error) {
      crash.captureException(error)
    }
  }

  static getAccessToken = () => cache.accessToken
  static hasAccessToken = () => Boolean(cache.accessToken)
  static async setAccessToken(token: string) {
    await keep('accessToken', token)
    crash.addBreadcrumb({ category: 'auth', message: 'Actual access token' })
  }

  static getRefreshToken = () => cache.refreshToken
  static setRefreshToken = (token: string) => keep('refreshToken', token)

  static untilWritten = () => lastWrite

  static getPin = () => cache.pin
  static setPin = (pin: string) => keep('pin', pin)

  static getAttemptsCount = () => Number(cache.attemptsCount)
  static setAttemptsCount = (count: number) => keep('attemptsCount', String(count))

  static getDeviceId = () => cache.deviceId

  /** Reads the id of this installation, which is made at its first start. */
  static async initDeviceId() {
    try {
      cache.deviceId = (await readDeviceId()) || (await makeDeviceId())
    } catch (error) {
      // The app starts without one.
      crash.captureException(error)
    }
  }
}
