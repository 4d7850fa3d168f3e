import { AppSyncService, StoreService } from '@/services'
import { AppActions } from '@/store'

/**
 * For a picker or a question for permission: the time spent there never locks. Not for the biometric prompt, which
 * would then open the lock by being cancelled.
 */
export const askSystem = async <Answer>(ask: () => Promise<Answer>) => {
  AppSyncService.setSystemAlertRequest(true)
  try {
    return await ask()
  } finally {
    StoreService.getStore()?.dispatch(AppActions.trackLastActivityTime())
    AppSyncService.setSystemAlertRequest(false)
  }
}
