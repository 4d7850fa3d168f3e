import { ImageManipulator } from 'expo-image-manipulator'

/** The other side follows the picture's proportions. */
export type PhotoSize = { width: number } | { height: number }

/** Shrinks a photo before it is uploaded; gives the address of a new JPEG file. */
export const getResizedPhotoUri = async (uri: string, size: PhotoSize = { width: 1024 }): Promise<string> => {
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync()
  const file = await picture.saveAsync()
  // Phones write the address with one, three or no slashes, or as a bare path.
  return file.uri.replace(/^(file:)?\/*/, 'file:///')
}
