import { getExtension, getMimeType } from './mimeTypes'

export interface PickedFile {
  /** Where the picker or the camera left it. */
  uri: string
  /** The name of the form's part that holds the file. */
  part: string
  /** The file name, made with the usual extension of the file's type. */
  getName: (extension: string) => string
}

/** A multipart form with one file. */
export const createFileForm = async ({ uri, part, getName }: PickedFile): Promise<FormData> => {
  const type = getMimeType(uri)
  const form = new FormData()
  // React Native reads the file by itself while it sends the form.
  form.append(part, { uri, type, name: getName(getExtension(type)) } as unknown as Blob)
  return form
}
