// Milliseconds: the phone reports the app's return only some time after the dialog has closed.
const lowerDelay = 1000

/**
 * Tells whether a dialog of the phone is open that the app itself has asked for. Android then sends the app to the
 * background and back, which must not count as the client leaving; on iOS it only stops being active.
 */
export class AppSyncService {
  /** By the clock: a phone stops its timers while the app is away. */
  private static raisedUntil = 0

  static initialize() {
    AppSyncService.raisedUntil = 0
  }

  /** Notes at once that a dialog opens; its end counts only a second later. */
  static setSystemAlertRequest(isShown: boolean) {
    if (isShown) AppSyncService.raisedUntil = Number.POSITIVE_INFINITY
    else if (AppSyncService.isSystemAlertRequest()) AppSyncService.raisedUntil = Date.now() + lowerDelay
  }

  /** Runs a question that may open a dialog of the phone, and notes the dialog meanwhile. */
  static async duringSystemAlert<Answer>(ask: () => Promise<Answer>) {
    AppSyncService.setSystemAlertRequest(true)
    try {
      return await ask()
    } finally {
      AppSyncService.setSystemAlertRequest(false)
    }
  }

  static isSystemAlertRequest() {
    const left = AppSyncService.raisedUntil - Date.now()
    // Anything in between says that the clock was turned back since: the dialog closed long ago.
    return left === Number.POSITIVE_INFINITY || (left > 0 && left <= lowerDelay)
  }
}
