import Toast from 'react-native-toast-message'

export type ToastType = 'success' | 'danger' | 'info'

/** A text may come from an odd answer. Toasts stand outside every boundary: one that throws takes the app down. */
const show = (type: ToastType, message: unknown) =>
  Toast.show({ type, text1: typeof message === 'string' ? message : 'Something went wrong' })

/** Short messages at the top of the screen. */
export class NotificationService {
  static showSuccess(message: string) {
    show('success', message)
  }

  static showError(message?: string | null) {
    if (message) show('danger', message)
  }

  static showInfo(message: string) {
    show('info', message)
  }
}
