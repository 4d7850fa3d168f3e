import { Alert as SystemAlert } from 'react-native'
import { activity } from './activity'
import { afterHold, isHeld } from './backHold'
import { scenes } from './scenes'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertOptions {
  /** Set by the lock screens, whose questions must show above the lock. */
  isFromLock?: boolean
}

/** Counts how often the questions were withdrawn. */
let round = 0

/**
 * The phone draws its questions above the app lock. So a question that comes while the app is locked waits until it is
 * unlocked. An answer given above the lock, or when the lock is due, does nothing: the app asks again after unlocking.
 */
const askBelowLock = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) => {
  const askedIn = round
  const guard = ({ onPress, ...button }: AlertButton, lookBack: () => void): AlertButton => ({
    ...button,
    onPress: () => {
      lookBack()
      if (askedIn !== round) return
      if (!isHeld() && !activity.report()) onPress?.()
      else if (onPress) afterHold(ask)
    },
  })
  const ask = () => {
    if (askedIn !== round) return
    const lookBack = scenes.lookAway()
    // Android takes a question away when another one comes.
    const options = { onDismiss: lookBack }
    SystemAlert.alert(
      title,
      message,
      buttons.map((button) => guard(button, lookBack)),
      options,
    )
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

  /** For a sign-out. A phone can't take back a question that shows, so its buttons do nothing from then on. */
  withdrawAll: () => {
    round += 1
  },
}
