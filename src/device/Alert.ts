import { Alert as SystemAlert } from 'react-native'
import { activity } from './activity'
import { afterHold, isHeld } from './backHold'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertOptions {
  /** A lock screen asks: the question must not hide behind the lock. */
  isFromLock?: boolean
}

/** Counts how often the questions were withdrawn. */
let round = 0

/**
 * The phone draws its questions over the lock. So one that is asked meanwhile waits for the lock's end, and one that
 * is answered there, or when the lock is due, does nothing and is asked again then.
 */
const askBelowLock = (title: string, message?: string, buttons?: AlertButton[]) => {
  const askedIn = round
  const guard = ({ onPress, ...button }: AlertButton): AlertButton => ({
    ...button,
    onPress: () => {
      if (askedIn !== round) return
      if (!isHeld() && !activity.report()) onPress?.()
      else if (onPress) afterHold(ask)
    },
  })
  const ask = () => {
    if (askedIn === round) SystemAlert.alert(title, message, buttons?.map(guard))
  }
  if (isHeld()) afterHold(ask)
  else ask()
}

export const Alert = {
  /** The phone's own question. Without buttons it offers "OK". */
  alert: (
    title: string,
    message?: string,
    buttons?: AlertButton[],
    { isFromLock = false }: AlertOptions = {},
  ) => (isFromLock ? SystemAlert.alert(title, message, buttons) : askBelowLock(title, message, buttons)),

  /** The client who was asked has left. A phone can't take back a question that shows: its buttons do nothing. */
  withdrawAll: () => {
    round += 1
  },
}
