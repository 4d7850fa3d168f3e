import { crash } from '@/device'
import { StoreService } from '@/services'
import type { ApiResponse } from '../ApiResponse'

/** A 410 says that the platform no longer supports this version of the app: the lock then asks for an upgrade. */
export const handle410 = ({ status }: ApiResponse<unknown>) => {
  const { bridge } = StoreService
  if (status !== 410 || !bridge) return
  StoreService.getStore()?.dispatch(bridge.setAPIVersionDeprecated({ deprecated: true }))
}

/** Notes a failure for the crash reports, without the request's body and headers: they hold passwords and tokens. */
export const errorLogging = ({ ok, problem, status, data, config }: ApiResponse<unknown>) => {
  if (ok) return
  crash.addBreadcrumb({
    category: 'xhr',
    message: config.url || 'Response for discovery',
    data: { problem, status, data },
  })
}
