import { getDocumentAsync } from 'expo-document-picker'
import { Directory, File, Paths } from 'expo-file-system'
import { launchImageLibraryAsync } from 'expo-image-picker'
import { Platform } from 'react-native'
import { scenes } from './scenes'

/** An app that keeps its documents on the net may be slow to hand one over, or never do so. */
const longestWay = 120_000 // ms

/**
 * Not by `copy`: of a document that comes through a pipe that makes an empty file. Android runs Expo's calls one after
 * the other, so most of them wait until this one has ended, also when it was given up.
 */
const read = (uri: string) =>
  new Promise<Uint8Array>((resolve, reject) => {
    const limit = setTimeout(() => reject(new Error('The document never came')), longestWay)
    const reading = new File(uri).bytes().finally(() => clearTimeout(limit))
    reading.then(resolve, reject)
  })

/** Each gives the file's address, or nothing when the client cancels. They need no permission. */
export const pickers = {
  pickImage: async ({ isSquare = false } = {}): Promise<string | undefined> => {
    const crop = isSquare && { allowsEditing: true, aspect: [1, 1] as [number, number] }
    const options = { mediaTypes: ['images' as const], quality: 1, ...crop }
    const { assets } = await launchImageLibraryAsync(options).finally(scenes.lookAway())
    return assets?.[0]?.uri
  },
  /** On Android it can still lie elsewhere: `fetchPdf` brings it. */
  pickPdf: async (): Promise<string | undefined> => {
    // Android's picker would copy it on the thread that draws, and the app stand still until it has come.
    const options = { type: 'application/pdf', copyToCacheDirectory: Platform.OS === 'ios' }
    const { assets } = await getDocumentAsync(options).finally(scenes.lookAway())
    return assets?.[0]?.uri
  },
  /** Gives a file on the phone that is named as a PDF: an upload takes its type from the name. */
  fetchPdf: async (uri: string, isForgotten: () => boolean): Promise<string | undefined> => {
    if (/^file:.*\.pdf$/i.test(uri)) return uri
    const content = await read(uri)
    if (isForgotten()) return undefined
    if (!content.length) throw new Error('The document is empty')
    const folder = new Directory(Paths.cache, 'DocumentPicker')
    folder.create({ intermediates: true, idempotent: true })
    const copy = new File(folder, `${Date.now()}.pdf`)
    copy.write(content)
    return copy.uri
  },
}
