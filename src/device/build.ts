import Constants from 'expo-constants'
import { Platform } from 'react-native'
import type { BuildSettings, Environment } from '@/services'

const environments: readonly unknown[] = ['staging', 'test', 'release'] satisfies Environment[]

const platform = Platform.OS === 'ios' ? 'ios' : 'android'

const extra = () => Constants.expoConfig?.extra as Partial<BuildSettings> | undefined

/** What the build says of itself; read anew at each use. */
export const build = {
  /** Staging, unless the build names another one. */
  get environment() {
    const name = extra()?.environment
    return environments.includes(name) ? (name as Environment) : 'staging'
  },
  get version() {
    return Constants.expoConfig?.version ?? ''
  },
  /** Android's version code: it rises with every build. */
  get versionCode() {
    return Constants.expoConfig?.android?.versionCode ?? 1
  },
  /** The id that the stores know the app by. */
  get appId() {
    const { ios, android } = Constants.expoConfig ?? {}
    return (platform === 'ios' ? ios?.bundleIdentifier : android?.package) ?? ''
  },
  get slug() {
    return Constants.expoConfig?.slug ?? ''
  },
  /** The scheme of the app's own links; empty when the build has none. */
  get scheme() {
    const scheme = Constants.expoConfig?.scheme
    return (Array.isArray(scheme) ? scheme[0] : scheme) ?? ''
  },
  /** The publishing date, ISO 8601. */
  get date() {
    return extra()?.date
  },
  get keys(): BuildSettings['keys'] {
    return extra()?.keys ?? {}
  },
  /** Whether the build has Firebase's file for this kind of phone. */
  get hasFirebase() {
    return Boolean(Constants.expoConfig?.[platform]?.googleServicesFile)
  },
  get endpoints() {
    return extra()?.endpoints
  },
}
