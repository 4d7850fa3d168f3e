import Toast from 'react-native-toast-message'
import { session } from './session'
import { readingTime, wait } from './timing'

type ToastType = 'success' | 'danger' | 'info'

/** While the client reads what became of a change. */
let reading: { text: string; end: Promise<void> } | undefined

const beginReading = (text: string) => {
  const own = {
    text,
    end: wait(readingTime).then(() => {
      if (reading === own) reading = undefined
    }),
  }
  reading = own
}

/** How many loads run that nobody waits for. */
let unasked = 0

/** A text may come from an odd answer. Toasts stand outside every boundary: one that throws takes the app down. */
const show = (type: ToastType, message: unknown) => {
  const text1 = typeof message === 'string' ? message : 'Something went wrong'
  Toast.show({ type, text1, visibilityTime: readingTime, onShow: () => beginReading(text1) })
}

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
    if (unasked > 0) return
    const isSignedOut = session.watch()
    let read: string | undefined
    while (reading) {
      read = reading.text
      await reading.end
    }
    // The same once more would tell nothing new.
    if (isSignedOut() || message === read) return
    NotificationService.showError(message)
    // Whatever comes next may take its place.
    reading = undefined
  }

  /** For further tries that a page makes by itself: the first has told of the failure. */
  static async withoutLoadErrors(load: () => Promise<unknown>) {
    unasked += 1
    await load().finally(() => {
      unasked -= 1
    })
  }

  static showInfo(message: string) {
    show('info', message)
  }
}
