import { Image } from 'expo-image'
import { crash } from '@/device'
import { wait } from './timing'

/** Milliseconds for which pictures of other screens wait: what the client looks at now goes first. */
const patience = 3000

/** Puts pictures into the image cache ahead of their screen, one after another. Nobody waits for them. */
export const prefetchImages = async (addresses: (string | null | undefined)[]) => {
  await wait(patience)
  try {
    for (const address of addresses) if (address) await Image.prefetch(address).catch(() => false)
  } catch (error) {
    crash.captureException(error)
  }
}
