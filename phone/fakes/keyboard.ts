import { emit } from './native'
import { phone } from './phone'
import { screenSize } from './views'

const bar = 48
/** What the keyboard covers, with the system's bar under it. The window keeps its size. */
export const keyboardHeight = 348

/** Android tells the height without the bar; an iPhone first tells that the keyboard is coming. */
export const showKeyboard = () => {
  const height = phone.system === 'android' ? keyboardHeight - bar : keyboardHeight
  const event = {
    endCoordinates: { height, screenY: screenSize.height - keyboardHeight },
    duration: 0,
    easing: 'keyboard',
  }
  if (phone.system === 'ios') emit('keyboardWillShow', event)
  emit('keyboardDidShow', event)
}
