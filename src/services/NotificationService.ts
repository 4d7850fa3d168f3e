import Toast from 'react-native-toast-message'
import { session } from './session'
import { readingTime, wait } from './timing'

export type ToastType = 'success' | 'danger' | 'info'

/** While the client reads what became of a change. */
let reading: Promise<void> | undefined

const beginReading = () => {
  const own = wait(readingTime).then(() => {
    if (reading === own) reading = undefined
  })
  reading = own
}

/** A text may come from an odd answer. Toasts stand outside every boundary: one that throws takes the app down. */
const show = (type: ToastType, message: unknown) =>
  Toast.show({
    type,
    text1: typeof message === 'string' ? message : 'Something went wrong',
    visibilityTime: readingTime,
    // A failure that comes meanwhile is that of the next change, and needs its time too.
    onShow: type !== 'danger' || reading ? beginReading : undefined,
  })

/** Short messages at the top of the screen. */
export class NotificationService {
  static showSuccess(message: string) {
    show('success', message)
  }

  static showError(message?: string | null) {
    if (message) show('danger', message)
  }

  /** Waits until the news of a change has been read: in its place it would deny the change, and invite a second one. */
  static async showLoadError(message?: string | null) {
    const isSignedOut = session.watch()
    while (reading) await reading
    if (!isSignedOut()) NotificationService.showError(message)
  }

  static showInfo(message: string) {
    show('info', message)
  }
}
