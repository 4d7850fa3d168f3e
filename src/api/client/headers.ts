import { deviceInfo } from '@/device'
import { SecurityService, StoreService } from '@/services'
import type { Request } from './createClient'

export const withHeaders = (request: Request, headers: Record<string, string>): Request => ({
  ...request,
  headers: { ...request.headers, ...headers },
})

export const getAuthorization = () => `Bearer ${SecurityService.getAccessToken()}`

export const insertAccessToken = (request: Request) =>
  withHeaders(request, { Authorization: getAuthorization() })

/** Tells the platform's support which client, build and installation asks. */
export const trackClient = (request: Request) => {
  const store = StoreService.getStore()
  const { bridge } = StoreService
  if (!store || !bridge) return request
  const parts = {
    ClientID: bridge.getClient(store.getState()).id ?? null,
    BuildNumber: deviceInfo.build.versionCode,
    Version: deviceInfo.build.version,
    DeviceID: SecurityService.getDeviceId() ?? null,
  }
  const text = Object.entries(parts)
    .map(([name, value]) => `${name}=${value}`)
    .join(';')
  return withHeaders(request, { 'X-Debug': text })
}
