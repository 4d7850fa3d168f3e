/*
 * Turns a Hono request into one plain record: the path with its slashes merged, the part of it
 * after a known API base, the query, the headers and a parsed body with its files. A body that
 * can't be read becomes null and doesn't throw, so the rest of the record is still there to answer
 * from.
 */
import type { HonoRequest } from 'hono'
import type { Asked } from './control/rules'
import type { UploadedFile } from './http'

/** The second is the same API under the address of an older build. */
export const API_BASES = ['/api/v0.31', '/api/v0.27']

export interface ReadRequest extends Asked {
  headers: Headers
  /** Null when it can't be read. */
  body: Record<string, unknown> | null
  files: Record<string, UploadedFile>
}

/** A run of slashes counts as one. */
export const pathOf = ({ url }: Pick<Request, 'url'>) => new URL(url).pathname.replace(/\/{2,}/g, '/')

const readParts = async (request: HonoRequest) => {
  const body: Record<string, unknown> = {}
  const files: Record<string, UploadedFile> = {}
  for (const [name, value] of Object.entries(await request.parseBody())) {
    if (typeof value === 'string') body[name] = value
    else {
      const bytes = new Uint8Array(await value.arrayBuffer())
      files[name] = { filename: value.name, type: value.type, size: value.size, bytes }
    }
  }
  return { body, files }
}

const readText = async (request: HonoRequest) => {
  const text = await request.text()
  if (request.header('content-type')?.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text))
  }
  // A blank body counts as an empty object, since JSON.parse would throw on it.
  const body: unknown = text.trim() ? JSON.parse(text) : {}
  // Plain strings, numbers and booleans throw, which readContent turns into a null body; a JSON
  // null passes and becomes {}.
  if (body !== null && typeof body !== 'object') throw new Error('Neither an object nor a list')
  return (body ?? {}) as Record<string, unknown>
}

const readContent = async (request: HonoRequest): Promise<Pick<ReadRequest, 'body' | 'files'>> => {
  if (request.method === 'GET' || request.method === 'HEAD') return { body: {}, files: {} }
  try {
    const isMultipart = request.header('content-type')?.startsWith('multipart/')
    // The awaits have to stay: a promise returned as it is would reject outside this try.
    return isMultipart ? await readParts(request) : { body: await readText(request), files: {} }
  } catch {
    return { body: null, files: {} }
  }
}

export const readRequest = async (request: HonoRequest): Promise<ReadRequest> => {
  const path = pathOf(request)
  // With the slash, '/api/v0.310/x' doesn't match; '/api/v0.31/portfolios/' leaves '/portfolios/'.
  const base = API_BASES.find((each) => path.startsWith(`${each}/`))
  return {
    method: request.method,
    path,
    apiPath: base ? path.slice(base.length) : null,
    query: new URL(request.url).searchParams,
    headers: request.raw.headers,
    ...(await readContent(request)),
  }
}
