import type { ApisauceInstance } from 'apisauce'
import { create } from 'apisauce'
import { crash } from '@/device'
import type { NetworkCacheEntry } from '@/store'
import type { ApiResponse, RequestConfig } from '../ApiResponse'
import type { Reading } from './readAnswer'
import { parseBody, readSuccess } from './readAnswer'

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete'

export interface Request extends RequestConfig {
  url: string
  method: Method
  reading: Reading
  /** Milliseconds. */
  timeout?: number
  /** The cached answer whose ETag the request carries. */
  cached?: NetworkCacheEntry
  /** Neither asks the cache nor fills it. */
  skipsCache?: boolean
  /** A change that the client hasn't asked for, and doesn't wait for: it leaves in turn with the loads. */
  waitsItsTurn?: boolean
  /** The screen shows the change before the platform has it: loads wait for its end. */
  isShown?: boolean
  /** The change is answered with the whole record, as a load of the same address is. */
  answersRecord?: boolean
}

export type Send = <T>(request: Request) => Promise<ApiResponse<T>>

type Options = { headers?: Record<string, string> } & Pick<
  Request,
  'timeout' | 'waitsItsTurn' | 'isShown' | 'answersRecord'
>

const timeLimit = 30_000

const toPlainHeaders = (headers: object | undefined) =>
  Object.fromEntries(
    Object.entries(headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]),
  )

/**
 * A success with an unexpected body may come from a proxy. What the platform did is unknown, so it counts as no
 * answer.
 */
const reportUnreadable = (config: RequestConfig, status?: number): ApiResponse<never> => {
  const { url = '', method = '' } = config
  crash.captureMessage(`API [${url}][${status}]: Unreadable answer`, {
    fingerprint: [url.replace(/\d+/g, 'id'), 'unreadable', method],
  })
  return { ok: false, problem: 'UNREADABLE_ANSWER', headers: {}, config }
}

/**
 * Sends requests to one base address, which is read with the first request. Never throws: a failure is an
 * answer too.
 */
export const createTransport = (readBaseURL: () => string) => {
  let instance: ApisauceInstance | undefined
  const getHttp = () => {
    instance ??= create({
      baseURL: readBaseURL(),
      timeout: timeLimit,
      // Phones would keep cookies and send them along, also for the next client. Browsers don't.
      withCredentials: false,
      // With an absolute address in place of a path the token would be sent to another host.
      allowAbsoluteUrls: false,
      // A list repeats its key: types=income&types=fee. A blank is "%20".
      paramsSerializer: { indexes: null, encode: (value) => encodeURIComponent(value) },
      // Left as text: once parsed, a page of HTML and a JSON text look the same.
      responseType: 'text',
      transformResponse: [],
    })
    return instance
  }
  const send: Send = async <T>({
    timeout = timeLimit,
    cached: _,
    skipsCache: _skipsCache,
    waitsItsTurn: _waitsItsTurn,
    isShown: _isShown,
    answersRecord: _answersRecord,
    reading,
    ...config
  }: Request): Promise<ApiResponse<T>> => {
    const { ok, status, problem, data, headers, originalError } = await getHttp().any<string>({
      ...config,
      timeout,
    })
    // The connection broke after the headers, so the body is missing.
    if (ok && originalError) return { ok: false, problem: 'CONNECTION_ERROR', headers: {}, config }
    const parsed = parseBody(data ?? '')
    const { body, isReadable } = ok && parsed.isReadable ? readSuccess(parsed.body, reading) : parsed
    if (ok && !isReadable) return reportUnreadable(config, status)
    return {
      ok,
      status: status ?? undefined,
      problem: problem ?? undefined,
      data: body as T | undefined,
      headers: toPlainHeaders(headers),
      config,
    }
  }
  return {
    send,
    getBaseURL: () => getHttp().getBaseURL(),
    setBaseURL: (address: string) => {
      getHttp().setBaseURL(address)
    },
  }
}

const verbsReading = (send: Send, reading: Reading) => {
  const withBody =
    (method: Method) =>
    <T>(url: string, data?: unknown, { headers, ...options }: Options = {}) =>
      send<T>({ ...options, url, method, data, reading, headers: { ...headers } })
  return {
    get: <T>(
      url: string,
      params?: object,
      { headers, timeout, skipsCache }: Options & Pick<Request, 'skipsCache'> = {},
    ) => send<T>({ url, method: 'get', params, reading, timeout, skipsCache, headers: { ...headers } }),
    post: withBody('post'),
    put: withBody('put'),
    patch: withBody('patch'),
  }
}

/** Changes whose answer may hold what they have made. */
type IfAny = Record<
  Exclude<Method, 'get' | 'delete'>,
  <T>(url: string, data?: unknown, options?: Options) => Promise<ApiResponse<T | undefined>>
>

/** Takes no type for its answer: a call that reads one has to say what it reads. */
type Unread = (url: string, data?: object | string, options?: Options) => Promise<ApiResponse<unknown>>

/**
 * The five verbs over a way to send. A call says what it reads, `api.list.get<Portfolio[]>(...)`; a success with
 * anything else counts as no answer. A bare `api.post(...)` reads nothing, and may be answered with nothing.
 */
export const createVerbs = (send: Send) => ({
  ...(verbsReading(send, 'nothing') as Record<Exclude<Method, 'delete'>, Unread>),
  delete: (url: string, options: Options = {}) =>
    send<unknown>({ url, method: 'delete', reading: 'nothing', ...options, headers: {} }),
  /** A record with fields. */
  record: verbsReading(send, 'record'),
  /** A record for which `{}` is an answer too. */
  maybeEmpty: verbsReading(send, 'maybeEmpty'),
  /** A list of records, also an empty one. */
  list: verbsReading(send, 'list'),
  /** The same, where no body at all is an empty list. */
  maybeNoList: verbsReading(send, 'maybeNoList'),
  /** A bare number or text. */
  value: verbsReading(send, 'value'),
  /** The record that the platform may answer a change with: anything else is none, and no failure. */
  recordIfAny: verbsReading(send, 'recordIfAny') as IfAny,
  /** The same for a list of records. */
  listIfAny: verbsReading(send, 'listIfAny') as IfAny,
})
