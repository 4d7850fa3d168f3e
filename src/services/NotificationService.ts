import Toast from 'react-native-toast-message'
import { announce } from '@/device'
import { session } from './session'
import { readingTime, wait } from './timing'

type ToastType = 'success' | 'danger' | 'info'

/** The toast that the client is reading now, if any. */
let reading: { text: string; end: Promise<void>; isLoadError?: true } | undefined

const beginReading = (text: string) => {
  const own: typeof reading = {
    text,
    end: wait(readingTime).then(() => {
      if (reading === own) reading = undefined
    }),
  }
  reading = own
}

/**
 * `message` may come from a malformed answer and be no text. Toasts are drawn outside every error boundary, so one
 * that throws would take the whole app down.
 */
const show = (type: ToastType, message: unknown) => {
  const text1 = typeof message === 'string' ? message : 'Something went wrong'
  const onShow = () => {
    beginReading(text1)
    announce(text1)
  }
  Toast.show({ type, text1, visibilityTime: readingTime, onShow })
}

/** Short messages at the top of the screen. */
export class NotificationService {
  static showSuccess(message: string) {
    show('success', message)
  }

  static showError(message?: string | null) {
    if (message) show('danger', message)
  }

  /**
   * Waits until the toast on show has been read. Had the error taken the place of "Cash has been moved", the client
   * would think that the move had failed, and repeat it.
   */
  static async showLoadError(message?: string | null) {
    const isSignedOut = session.watch()
    let read: string | undefined
    while (reading && !reading.isLoadError) {
      read = reading.text
      await reading.end
    }
    // The client has just read the same message, or is reading it.
    if (isSignedOut() || message === read || message === reading?.text) return
    NotificationService.showError(message)
    // A load error with another text needn't wait for this one.
    if (reading) reading.isLoadError = true
  }

  static showInfo(message: string) {
    show('info', message)
  }
}
