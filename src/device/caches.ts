import { Directory, Paths } from 'expo-file-system'
import { Image } from 'expo-image'

/** What the phone's libraries keep by themselves. */
export const caches = {
  /** Among the pictures is the client's own. Android also keeps each answer that doesn't forbid it. */
  clear: async () => {
    const answers = new Directory(Paths.cache, 'http-cache')
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()])
    if (answers.exists) answers.delete()
  },
}
