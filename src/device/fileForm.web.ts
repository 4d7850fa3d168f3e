import type { PickedFile } from './fileForm'
import { getExtension } from './mimeTypes'

/** In a browser the address is a `blob:` or `data:` one without an extension: the type comes from the file itself. */
export const createFileForm = async ({ uri, part, getName }: PickedFile): Promise<FormData> => {
  const file = await (await fetch(uri)).blob()
  const form = new FormData()
  form.append(part, file, getName(getExtension(file.type)))
  return form
}
