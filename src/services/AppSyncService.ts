// The phone tells of the app's return some time after its dialog has closed.
const lowerDelay = 1000

/**
 * Knows while the app itself shows a dialog of the phone, which sends the app to the background and back:
 * that isn't the client leaving.
 */
export class AppSyncService {
  private static isSystemAlert = false
  private static timer: ReturnType<typeof setTimeout> | undefined

  static initialize() {
    clearTimeout(AppSyncService.timer)
    AppSyncService.isSystemAlert = false
  }

  /** Raised at once, lowered a second later. */
  static setSystemAlertRequest(isShown: boolean) {
    clearTimeout(AppSyncService.timer)
    if (isShown) AppSyncService.isSystemAlert = true
    else AppSyncService.timer = setTimeout(AppSyncService.initialize, lowerDelay)
  }

  static isSystemAlertRequest() {
    return AppSyncService.isSystemAlert
  }
}
