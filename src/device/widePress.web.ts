import { scenes } from './scenes'

/** Nothing else tells of a press on a disabled button. */
export const widePress = { onPointerDown: scenes.widen }
