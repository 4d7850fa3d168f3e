import { getDocumentAsync } from 'expo-document-picker'
import { File } from 'expo-file-system'
import { launchImageLibraryAsync } from 'expo-image-picker'
import { scenes } from './scenes'

/** Each gives the file's address, or nothing when the client cancels. They need no permission. */
export const pickers = {
  pickImage: async ({ isSquare = false } = {}): Promise<string | undefined> => {
    const crop = isSquare && { allowsEditing: true, aspect: [1, 1] as [number, number] }
    const options = { mediaTypes: ['images' as const], quality: 1, ...crop }
    const { assets } = await launchImageLibraryAsync(options).finally(scenes.lookAway())
    return assets?.[0]?.uri
  },
  pickPdf: async (): Promise<string | undefined> => {
    const options = { type: 'application/pdf', copyToCacheDirectory: true }
    const { assets } = await getDocumentAsync(options).finally(scenes.lookAway())
    const uri = assets?.[0]?.uri
    if (!uri || /\.pdf$/i.test(uri)) return uri
    // The copy is named like the original, and an upload takes its type from the name.
    const copy = new File(uri)
    copy.rename(`${copy.name}.pdf`)
    return copy.uri
  },
}
