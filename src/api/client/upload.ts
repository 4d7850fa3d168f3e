import type { PickedFile } from '@/device'
import { createFileForm } from '@/device'
import type { ApiResponse } from '../ApiResponse'

interface Upload extends PickedFile {
  /** Text parts that follow the file. */
  fields?: Record<string, string>
  headers?: Record<string, string>
}

type Verb<T> = (url: string, form: FormData, options: object) => Promise<ApiResponse<T>>

const timeLimit = 180_000

/** Sends a file as a multipart form. The boundary is added on the way, so the type comes without one. */
export const upload = async <T>(
  client: Record<'post' | 'patch', Verb<T>>,
  method: 'post' | 'patch',
  url: string,
  { fields = {}, headers, ...file }: Upload,
): Promise<ApiResponse<T>> => {
  const options = { timeout: timeLimit, headers: { ...headers, 'Content-Type': 'multipart/form-data' } }
  try {
    const form = await createFileForm(file)
    for (const [name, value] of Object.entries(fields)) form.append(name, value)
    return await client[method](url, form, options)
  } catch {
    // The file is gone, or can't be read.
    return { ok: false, problem: 'FILE_ERROR', headers: {}, config: { url, method, headers: {} } }
  }
}
