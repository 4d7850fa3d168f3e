import { crash } from '@/device'
import { NotificationService } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { isHandledElsewhere } from './checkResponse'
import { getAPIError, getErrorMessageByCode } from './errors'

const note = (message: string) => crash.addBreadcrumb({ category: 'api', message })

/** The check of the data hooks: a failure that nobody else shows gets a toast and, without a text of the
 * platform's, a crash report. */
export const checkIOResponse = (response?: ApiResponse<unknown>, showError = true) => {
  if (!response) {
    note('Empty response')
    return false
  }
  if (response.ok) return true

  const { code, message, meta } = getAPIError(response)
  if (isHandledElsewhere(response) || meta?.handled || !showError) return false

  const text = message ?? getErrorMessageByCode(code)
  NotificationService.showError(text)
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
