import { Directory, File, Paths } from 'expo-file-system'

/** Where the camera, the pickers and the resizing leave their files. */
const folders = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator']

/** Photos that must outlast a restart. The stored state holds only their short addresses. */
export const keptPhotos = {
  /** Gives the address to store. */
  keep: async (uri: string) => uri,
  /** The picture to show or to upload; nothing when it is gone: the system may empty the cache at any time. */
  load: async (address: string) => (new File(address).exists ? address : undefined),
  /** Every photo and document that was taken or picked, kept or not. */
  clear: async () => {
    for (const name of folders) {
      const folder = new Directory(Paths.cache, name)
      if (folder.exists) folder.delete()
    }
  },
}
