import { crash } from '@/device'
import { StoreService } from '@/services'
import type { ApiResponse } from '../ApiResponse'

/** The platform no longer speaks this version: the lock asks for an upgrade. */
export const handle410 = ({ status }: ApiResponse<unknown>) => {
  const { bridge } = StoreService
  if (status !== 410 || !bridge) return
  StoreService.getStore()?.dispatch(bridge.setAPIVersionDeprecated({ deprecated: true }))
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
