import { build } from './build'
import type { deviceInfo as phone } from './deviceInfo'

const toHex = (byte: number) => byte.toString(16).padStart(2, '0')

export const deviceInfo: typeof phone = {
  // Browsers give no id: the first start makes one, and the secure storage keeps it.
  getAndroidId: async () => Array.from(crypto.getRandomValues(new Uint8Array(8)), toHex).join(''),
  // As on a phone, so that the log shows what a phone would send.
  isDevice: true,
  connections: 6,
  getPlatformAddress: () =>
    globalThis.document?.querySelector<HTMLMetaElement>('meta[name="platform"]')?.content || undefined,
  build,
}
