import { crash } from '@/device'
import { StoreService } from '@/services'
import type { ApiResponse } from '../ApiResponse'

/** The platform no longer speaks this version: the lock asks for an upgrade. */
export const handle410 = ({ status }: ApiResponse<unknown>) => {
  const { links } = StoreService
  if (status !== 410 || !links) return
  StoreService.getStore()?.dispatch(links.setAPIVersionDeprecated({ deprecated: true }))
}

/** Never with the request's body or headers: they hold passwords and tokens. */
export const errorLogging = ({ ok, problem, status, data, config }: ApiResponse<unknown>) => {
  if (ok) return
  crash.addBreadcrumb({
    category: 'xhr',
    message: config.url || 'Response for discovery',
    data: { problem, status, data },
  })
}
