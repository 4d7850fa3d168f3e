import { Image } from 'expo-image'
import { crash } from '@/device'

/** Puts pictures into the image cache ahead of their screen. Nobody waits for them. */
export const prefetchImages = (addresses: (string | null | undefined)[]) => {
  const present = addresses.filter((address) => address) as string[]
  if (!present.length) return
  try {
    Image.prefetch(present).catch(() => undefined)
  } catch (error) {
    crash.captureException(error)
  }
}
