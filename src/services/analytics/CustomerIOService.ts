import { sdks } from '@/device'
import { getEndpoints } from '../settings/getEndpoints'
import { guarded } from './guarded'

/** Messages to clients, in the app and as pushes. */
export class CustomerIOService {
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

  static screen(name: string) {
    return guarded(() => sdks.customerIO.screen(name))
  }

  /** Lets pushes of this service reach the phone. */
  static registerDeviceToken(token: string) {
    return guarded(() => sdks.customerIO.registerDeviceToken(token))
  }
}
