import { StoreService } from '@/services'
import type { ApiResponse, RequestConfig } from '../ApiResponse'
import type { Request } from './createClient'
import { withHeaders } from './headers'

// Unchanged answers are served from the store. It keeps one answer a path, with the query it was for.

export const getQuery = ({ params }: RequestConfig) => JSON.stringify(params ?? {})

const usesCache = ({ method, skipsCache }: Request) => method === 'get' && !skipsCache

/** Asks whether the cached answer still holds. */
export const etagRequest = (request: Request): Request => {
  const store = StoreService.getStore()
  if (!usesCache(request) || !store) return request
  const cached = StoreService.bridge?.getCache(store.getState(), request.url)
  if (!cached || cached.query !== getQuery(request)) return request
  return { ...withHeaders(request, { 'If-None-Match': cached.etag }), cached }
}

/** Keeps a new answer. */
export const etagResponse = (request: Request, { status, headers, data }: ApiResponse<unknown>) => {
  const { bridge } = StoreService
  if (!usesCache(request) || status !== 200 || !headers.etag || !bridge) return
  const cache = { data, etag: headers.etag, query: getQuery(request) }
  StoreService.getStore()?.dispatch(bridge.setCache({ url: request.url, cache }))
}

/** Fills a 304 with the very answer that the request asked about, whatever the cache holds by now. */
export const etagResponseTransform = <T>({ cached }: Request, response: ApiResponse<T>): ApiResponse<T> =>
  response.status === 304 && cached
    ? { ...response, ok: true, problem: undefined, data: cached.data as T }
    : response
