// The phone tells of the app's return some time after its dialog has closed.
const lowerDelay = 1000

/**
 * Knows while the app itself shows a dialog of the phone, which sends the app to the background and back:
 * that isn't the client leaving.
 */
export class AppSyncService {
  /** By the clock: a phone stops its timers while the app is away. */
  private static raisedUntil = 0

  static initialize() {
    AppSyncService.raisedUntil = 0
  }

  /** Raised at once, lowered a second later. */
  static setSystemAlertRequest(isShown: boolean) {
    if (isShown) AppSyncService.raisedUntil = Number.POSITIVE_INFINITY
    else if (AppSyncService.isSystemAlertRequest()) AppSyncService.raisedUntil = Date.now() + lowerDelay
  }

  /** For as long as the phone may show its dialog. */
  static async duringSystemAlert<Answer>(ask: () => Promise<Answer>) {
    AppSyncService.setSystemAlertRequest(true)
    try {
      return await ask()
    } finally {
      AppSyncService.setSystemAlertRequest(false)
    }
  }

  static isSystemAlertRequest() {
    return Date.now() < AppSyncService.raisedUntil
  }
}
