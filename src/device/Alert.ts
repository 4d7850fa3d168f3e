import { Alert as SystemAlert } from 'react-native'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertOptions {
  /** A lock screen asks: the question must not hide behind the lock. */
  isFromLock?: boolean
}

/** The phone's own question. Without buttons it offers "OK". */
export const Alert = {
  alert: (title: string, message?: string, buttons?: AlertButton[], _options?: AlertOptions) =>
    SystemAlert.alert(title, message, buttons),
}
