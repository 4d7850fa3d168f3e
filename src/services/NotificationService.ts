import Toast from 'react-native-toast-message'

export type ToastType = 'success' | 'danger' | 'info'

const show = (type: ToastType, message: string) => Toast.show({ type, text1: message })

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
