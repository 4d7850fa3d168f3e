import { deviceInfo, sdks } from '@/device'
import { guarded } from './guarded'

/** App events for advertisements on Facebook; off on an emulator. */
export class FacebookService {
  /** Absent until the service has started. */
  private static appEventsLogger: typeof sdks.facebook | undefined
  private static start: Promise<void> | undefined

  static init() {
    FacebookService.start = guarded(async () => {
      if (!deviceInfo.isDevice) return
      const status = await sdks.facebook.askTracking()
      await sdks.facebook.start()
      if (status === 'granted') await sdks.facebook.allowTracking()
      FacebookService.appEventsLogger = sdks.facebook
    })
    return FacebookService.start
  }

  /** What comes during the start waits for it. */
  private static run(call: (logger: typeof sdks.facebook) => Promise<void>) {
    return guarded(async () => {
      await FacebookService.start
      if (FacebookService.appEventsLogger) await call(FacebookService.appEventsLogger)
    })
  }

  static identify(clientId: string) {
    return FacebookService.run((logger) => logger.setUserId(clientId))
  }

  static reset() {
    return FacebookService.run((logger) => logger.forgetUser())
  }

  static logEvent(name: string) {
    return FacebookService.run((logger) => logger.logEvent(name))
  }
}
