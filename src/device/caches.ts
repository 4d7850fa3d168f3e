import { Directory, Paths } from 'expo-file-system'
import { Image } from 'expo-image'

/** What the phone's libraries keep by themselves. */
export const caches = {
  /** Deletes the pictures, such as the client's own, and the answers that Android keeps unless they forbid it. */
  clear: async () => {
    const answers = new Directory(Paths.cache, 'http-cache')
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()])
    if (answers.exists) answers.delete()
  },
}
