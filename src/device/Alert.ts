import { Alert as SystemAlert } from 'react-native'
import { activity } from './activity'
import { isHeld } from './backHold'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertOptions {
  /** A lock screen asks: the question must not hide behind the lock. */
  isFromLock?: boolean
}

/** A question that stays open lies over the lock, or outlasts the time until it: its answer then does nothing. */
const unlessLocked = ({ onPress, ...button }: AlertButton): AlertButton => ({
  ...button,
  onPress: () => {
    if (!isHeld() && !activity.report()) onPress?.()
  },
})

/** The phone's own question. Without buttons it offers "OK". */
export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons?: AlertButton[],
    { isFromLock = false }: AlertOptions = {},
  ) => SystemAlert.alert(title, message, isFromLock ? buttons : buttons?.map(unlessLocked)),
}
