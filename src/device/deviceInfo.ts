import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'
import { build } from './build'

export const deviceInfo = {
  /** The phone's own id for this app. */
  getAndroidId: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
  /** False on an emulator. */
  isDevice: Device.isDevice,
  /** How many requests to one host are under way at once. What is sent beyond them waits. */
  connections: 5,
  /** The platform's address as the web page names it; phones have no page. */
  getPlatformAddress: (): string | undefined => undefined,
  build,
}
