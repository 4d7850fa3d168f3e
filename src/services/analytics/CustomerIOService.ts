import { sdks } from '@/device'
import { getEndpoints } from '../settings/getEndpoints'
import { guarded } from './guarded'

/** Messages to clients, in the app and as pushes. */
export class CustomerIOService {
  private static page = ''
  private static isLocked = false

  static init() {
    return guarded(() => sdks.customerIO.start({ siteId: getEndpoints().customerIO.siteId }))
  }

  /** `personId` is the client's e-mail address. */
  static identify(personId: string, traits?: Record<string, unknown>) {
    return guarded(() => sdks.customerIO.identify(personId, traits))
  }

  /** That person's messages no longer come to this phone. */
  static reset() {
    return guarded(() => sdks.customerIO.forgetUser())
  }

  /** Messages lie above all that the app draws, on the pages that they are meant for. */
  static screen(name: string) {
    CustomerIOService.page = name
    if (!CustomerIOService.isLocked) CustomerIOService.tellScreen(name)
  }

  /** The lock is told as a page of its own, since anybody can read what lies above it. */
  static setLocked(isLocked: boolean) {
    if (isLocked === CustomerIOService.isLocked) return
    CustomerIOService.isLocked = isLocked
    CustomerIOService.tellScreen(isLocked ? 'AppLock' : CustomerIOService.page)
  }

  private static tellScreen(name: string) {
    if (name) guarded(() => sdks.customerIO.screen(name))
  }

  /** Lets pushes of this service reach the phone. */
  static registerDeviceToken(token: string) {
    return guarded(() => sdks.customerIO.registerDeviceToken(token))
  }
}
