import type { AttributionLink } from '@/device'
import { Alert, deviceInfo, sdks } from '@/device'
import { getEndpoints } from '../settings/getEndpoints'
import { guarded } from './guarded'

/** Attribution: which advertisement led to an installation. */
export class AppsFlyerService {
  private static isStarted = false

  /** Starts the service, once. Call `identify` first, since it must know the client's id by then. */
  static init() {
    return guarded(async () => {
      const { build } = deviceInfo
      if (AppsFlyerService.isStarted || !build.keys.appsFlyerKey) return
      AppsFlyerService.isStarted = true
      await sdks.appsFlyer.onDeepLink(AppsFlyerService.checkAttribution)
      await sdks.appsFlyer.start({
        appId: getEndpoints().appsFlyer.appId,
        isDebug: build.environment === 'staging',
      })
    })
  }

  static identify(clientId: string) {
    return guarded(() => sdks.appsFlyer.setUserId(clientId))
  }

  static reset() {
    return guarded(() => sdks.appsFlyer.forgetUser())
  }

  static logEvent(name: string, values: Record<string, unknown> = {}) {
    return guarded(() => sdks.appsFlyer.logEvent(name, values))
  }

  /** Shows a tester that the link of an advertisement has arrived. */
  static checkAttribution({ data }: AttributionLink) {
    if (data?.deep_link_value === 'brimvale_test') Alert.alert('Installation attribution success')
  }
}
