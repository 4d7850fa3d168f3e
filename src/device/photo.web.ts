import { ImageManipulator } from 'expo-image-manipulator'
import type { PhotoSize } from './photo'

export const getResizedPhotoUri = async (uri: string, size: PhotoSize = { width: 1024 }): Promise<string> => {
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync()
  const { uri: blob, base64 } = await picture.saveAsync({ base64: true })
  // A `blob:` address dies with the page and keeps its memory until then.
  URL.revokeObjectURL(blob)
  return `data:image/jpeg;base64,${base64}`
}
