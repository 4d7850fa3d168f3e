import { crash } from '@/device'
import { NotificationService } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { getFields, hasBody } from './errors'
import type { ApiError } from './IOResult'
import type { LoadWatch } from './loadNews'

const message = 'Something wrong'

/** Failures that other code deals with: the token refresh, the second factor and the upgrade prompt. */
export const isHandledElsewhere = ({ status }: ApiResponse<unknown>) =>
  status === 401 || status === 403 || status === 410

/** The body came from the cache: the slice may hold it already. */
export const isCached = (response?: ApiResponse<unknown>) => response?.status === 304

/** The toast of a failed call. */
export const showFailure = ({ config }: ApiResponse<unknown>, text: string) => {
  if (config.method === 'get') NotificationService.showLoadError(text)
  else NotificationService.showError(text)
}

const report = (response: ApiResponse<unknown>) => {
  const { config, status, problem, data } = response
  const describe = (path?: string) => `API [${path}][${status ?? null}]: ${message}`
  showFailure(response, message)
  crash.captureMessage(describe(config.url), {
    fingerprint: [describe(config.url?.replace(/\d+/, 'id'))],
    extra: { status, problem, data },
  })
}

/** While the platform is down it may also say so with the status 200. */
export const namesError = (response: ApiResponse<unknown>) => {
  const fields = getFields(response)
  return 'error' in fields || 'errors' in fields
}

/** Whether this is what was asked for. */
export const isAnswer = (response: ApiResponse<unknown>) =>
  response.ok && hasBody(response) && !namesError(response)

/** The check of the store's loaders. An answer without content fails in silence, and so does what is no news. */
export const checkResponse = (response?: ApiResponse<unknown>, isNews?: LoadWatch['isNews']) => {
  if (!response || !hasBody(response) || isHandledElsewhere(response)) return false
  if (isAnswer(response)) return true
  if (isNews?.(response) !== false) report(response)
  return false
}

/** What a store loader answers after a failed check. */
export const getErrorBasic = (response?: ApiResponse<unknown>): ApiError => {
  if (!response) return { code: 'empty_response', message }
  if (!hasBody(response)) return { code: 'empty_data', message }
  if (!response.ok && !isHandledElsewhere(response)) return { code: `status: ${response.status}` }
  const { error } = getFields(response)
  return { code: typeof error === 'string' && error ? error : 'api_error' }
}
