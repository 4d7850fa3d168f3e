import { scenes } from './scenes'

/** For something wide: notes where it is pressed, also while it is disabled. */
export const widePress = {
  onStartShouldSetResponderCapture: () => {
    scenes.widen()
    return false
  },
}
