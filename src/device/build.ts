import { Platform } from 'react-native'
import type { BuildSettings, Environment } from '@/services'
import { ownConfig } from './ownConfig'

const environments: readonly unknown[] = ['staging', 'test', 'release'] satisfies Environment[]

const platform = Platform.OS === 'ios' ? 'ios' : 'android'

const extra = () => ownConfig?.extra as Partial<BuildSettings> | undefined

/** What the build says of itself. */
export const build = {
  /** Staging, unless the build names another one. */
  get environment() {
    const name = extra()?.environment
    return environments.includes(name) ? (name as Environment) : 'staging'
  },
  get version() {
    return ownConfig?.version ?? ''
  },
  /** Android's version code: it rises with every build. */
  get versionCode() {
    return ownConfig?.android?.versionCode ?? 1
  },
  /** The id that the stores know the app by. */
  get appId() {
    const { ios, android } = ownConfig ?? {}
    return (platform === 'ios' ? ios?.bundleIdentifier : android?.package) ?? ''
  },
  get slug() {
    return ownConfig?.slug ?? ''
  },
  /** The scheme of the app's own links; empty when the build has none. */
  get scheme() {
    const scheme = ownConfig?.scheme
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
    return Boolean(ownConfig?.[platform]?.googleServicesFile)
  },
  get endpoints() {
    return extra()?.endpoints
  },
}
