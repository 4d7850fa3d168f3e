import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { build } from './build'

export const deviceInfo = {
  /** The phone's own id for this app. */
  getAndroidId: () => Application.getAndroidId(),
  /** False on an emulator. */
  isDevice: Device.isDevice,
  /** Where the page says the platform is; phones have no page. */
  getPlatformAddress: (): string | undefined => undefined,
  build,
}
