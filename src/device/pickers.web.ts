/*
 * Lets the browser's own file dialogs choose a picture or a PDF and hands on the address they
 * give, so nothing is left for `fetchPdf` to bring. A picture wanted square is cut to its middle
 * afterwards, and a cancelled dialog yields undefined.
 */
import { getDocumentAsync } from 'expo-document-picker'
import { ImageManipulator } from 'expo-image-manipulator'
import type { ImagePickerAsset } from 'expo-image-picker'
import { launchImageLibraryAsync } from 'expo-image-picker'
import type { pickers as phone } from './pickers'

const cutCentre = async ({ uri, width, height }: ImagePickerAsset) => {
  // A picture of 400 by 300 gives a side of 300 from 50, 0: it loses 50 on the left and on the
  // right.
  const side = Math.min(width, height)
  const square = { originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side }
  const picture = await ImageManipulator.manipulate(uri).crop(square).renderAsync()
  return (await picture.saveAsync()).uri
}

/** A file input has no step for cropping, and its list of types is only a suggestion. */
export const pickers: typeof phone = {
  pickImage: async ({ isSquare = false } = {}) => {
    const image = (await launchImageLibraryAsync({ mediaTypes: ['images'] })).assets?.[0]
    return image && isSquare ? cutCentre(image) : image?.uri
  },
  pickPdf: async () => {
    const file = (await getDocumentAsync({ type: 'application/pdf', base64: false })).assets?.[0]
    if (file && file.mimeType !== 'application/pdf') throw new Error('The chosen file is no PDF')
    return file?.uri
  },
  fetchPdf: async (uri) => uri,
}
