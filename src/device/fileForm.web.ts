import type { PickedFile } from './fileForm'
import { getExtension } from './mimeTypes'

/** The address is a `blob:` or `data:` one, which only the file itself gives a type. */
export const createFileForm = async ({ uri, part, getName }: PickedFile): Promise<FormData> => {
  const file = await (await fetch(uri)).blob()
  const form = new FormData()
  form.append(part, file, getName(getExtension(file.type)))
  return form
}
