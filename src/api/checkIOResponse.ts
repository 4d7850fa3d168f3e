import { crash } from '@/device'
import type { ApiResponse } from './ApiResponse'
import { isHandledElsewhere, showFailure } from './checkResponse'
import { getAPIError, getErrorMessageByCode } from './errors'
import type { LoadWatch } from './loadNews'

const note = (message: string) => crash.addBreadcrumb({ category: 'api', message })

/** A failure without a toast: whoever asked has to show it. */
export const isSilentFailure = (response: ApiResponse<unknown>) =>
  isHandledElsewhere(response) || Boolean(getAPIError(response).meta?.handled)

/**
 * The check of the data hooks: a failure that nobody else shows, and that is news, gets a toast and, without a text of
 * the platform's, a crash report.
 */
export const checkIOResponse = (
  response?: ApiResponse<unknown>,
  showError = true,
  isNews?: LoadWatch['isNews'],
) => {
  if (!response) {
    note('Empty response')
    return false
  }
  if (response.ok) return true

  if (isSilentFailure(response) || !showError || isNews?.(response) === false) return false

  const { code, message } = getAPIError(response)
  const text = message ?? getErrorMessageByCode(code)
  showFailure(response, text)
  if (message) return false

  const { status, config } = response
  if (!config.url) note('Undefined request url')
  else if (!status) note(`Empty request status: ${config.url}`)
  else
    crash.captureMessage(`API [${config.url}][${status}]: ${text}`, {
      fingerprint: [config.url.replace(/\d+/g, 'id'), String(status), config.method ?? ''],
    })
  return false
}
