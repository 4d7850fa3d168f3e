import type { ApisauceInstance } from 'apisauce'
import { create } from 'apisauce'
import type { NetworkCacheEntry } from '@/store'
import type { ApiResponse, RequestConfig } from '../ApiResponse'
import { takeTurn } from './turns'

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete'

export interface Request extends RequestConfig {
  url: string
  method: Method
  /** Milliseconds. */
  timeout?: number
  /** The cached answer whose ETag the request carries. */
  cached?: NetworkCacheEntry
  /** Neither asks the cache nor fills it. */
  skipsCache?: boolean
}

export type Send = <T>(request: Request) => Promise<ApiResponse<T>>

interface Options {
  headers?: Record<string, string>
  timeout?: number
}

const timeLimit = 30_000

const toPlainHeaders = (headers: object | undefined) =>
  Object.fromEntries(
    Object.entries(headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]),
  )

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
      // A path stays a path, so that no token can leave for another host.
      allowAbsoluteUrls: false,
      // A list repeats its key: types=income&types=fee
      paramsSerializer: { indexes: null },
    })
    return instance
  }
  const send: Send = async <T>({
    timeout = timeLimit,
    cached: _,
    skipsCache: _skipsCache,
    ...config
  }: Request): Promise<ApiResponse<T>> => {
    // What the client has decided goes first.
    if (config.method === 'get') await takeTurn()
    const { ok, status, problem, data, headers, originalError } = await getHttp().any<T>({
      ...config,
      timeout,
    })
    // The connection broke after the headers: what the platform had to say never came.
    if (ok && originalError) return { ok: false, problem: 'CONNECTION_ERROR', headers: {}, config }
    return {
      ok,
      status: status ?? undefined,
      problem: problem ?? undefined,
      data: data ?? undefined,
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

/** The five verbs over a way to send. */
export const createVerbs = (send: Send) => {
  const withBody =
    (method: Method) =>
    <T>(url: string, data?: unknown, { headers, timeout }: Options = {}) =>
      send<T>({ url, method, data, timeout, headers: { ...headers } })
  return {
    get: <T>(
      url: string,
      params?: object,
      { headers, timeout, skipsCache }: Options & Pick<Request, 'skipsCache'> = {},
    ) => send<T>({ url, method: 'get', params, timeout, skipsCache, headers: { ...headers } }),
    post: withBody('post'),
    put: withBody('put'),
    patch: withBody('patch'),
    delete: <T>(url: string) => send<T>({ url, method: 'delete', headers: {} }),
  }
}

export type Verbs = ReturnType<typeof createVerbs>
