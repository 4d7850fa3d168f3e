import { deviceInfo, sdks } from '@/device'
import { guarded } from './guarded'

/** App events for advertisements on Facebook; off on an emulator. */
export class FacebookService {
  /** Absent until the service has started. */
  private static appEventsLogger: typeof sdks.facebook | undefined

  static init() {
    return guarded(async () => {
      if (!deviceInfo.isDevice) return
      const status = await sdks.facebook.askTracking()
      await sdks.facebook.start()
      if (status === 'granted') await sdks.facebook.allowTracking()
      FacebookService.appEventsLogger = sdks.facebook
    })
  }

  static identify(clientId: string) {
    return guarded(() => FacebookService.appEventsLogger?.setUserId(clientId))
  }

  static reset() {
    return guarded(() => FacebookService.appEventsLogger?.forgetUser())
  }

  static logEvent(name: string) {
    return guarded(() => FacebookService.appEventsLogger?.logEvent(name))
  }
}
