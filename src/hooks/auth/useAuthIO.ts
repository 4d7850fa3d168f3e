import { AuthApi } from '@/api'
import { crash } from '@/device'
import {
  AnalyticService,
  AppsFlyerService,
  CustomerIOService,
  FacebookService,
  getEndpoints,
  SecurityService,
  StoreService,
} from '@/services'

const resetOutsideServices = () => {
  for (const service of [AnalyticService, AppsFlyerService, FacebookService, CustomerIOService])
    service.reset()
  crash.setUser(null)
  crash.clearBreadcrumbs()
}

/** Signs out on this device at once; the platform is told afterwards, if it can be reached. */
export const logout = async () => {
  const token = SecurityService.getRefreshToken()
  StoreService.reset()
  SecurityService.reset()
  resetOutsideServices()
  if (token) await AuthApi.logout(getEndpoints().brimvale.clientId, token)
}

/** Signs out without a reason. Use `logoutFor` when there is one, so that the analytics learn it. */
export const useAuthIO = () => ({ logout })
