import { AuthApi } from '@/api'
import { crash } from '@/device'
import { AnalyticService, getEndpoints, SecurityService, StoreService } from '@/services'

/** Signs out on this device at once; the platform is told afterwards, if it can be reached. */
export const logout = async () => {
  const token = SecurityService.getRefreshToken()
  StoreService.reset()
  SecurityService.reset()
  AnalyticService.reset()
  crash.setUser(null)
  if (token) await AuthApi.logout(getEndpoints().brimvale.clientId, token)
}

/** Whoever signs a client out for a reason tells the analytics first. */
export const useAuthIO = () => ({ logout })
