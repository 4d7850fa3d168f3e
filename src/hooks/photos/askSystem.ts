import { AppSyncService, StoreService } from '@/services'
import { AppActions } from '@/store'

/**
 * For a picker or a question for permission: the time spent there never locks. Not for the biometric prompt, which
 * would then open the lock by being cancelled.
 */
export const askSystem = <Answer>(ask: () => Promise<Answer>) =>
  AppSyncService.duringSystemAlert(async () => {
    try {
      return await ask()
    } finally {
      StoreService.getStore()?.dispatch(AppActions.trackLastActivityTime())
    }
  })
