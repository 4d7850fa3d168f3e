import { AppSyncService, StoreService } from '@/services'
import { AppActions } from '@/store'

/**
 * Opens a picker or a permission dialog of the phone. The time that the client spends there never locks the app. Not
 * for the biometric prompt: cancelling it would then open the lock.
 */
export const askSystem = <Answer>(ask: () => Promise<Answer>) =>
  AppSyncService.duringSystemAlert(async () => {
    try {
      return await ask()
    } finally {
      StoreService.getStore()?.dispatch(AppActions.trackLastActivityTime())
    }
  })
