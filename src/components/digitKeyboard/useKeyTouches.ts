import { useRef } from 'react'
import type { GestureResponderEvent, NativeTouchEvent, View } from 'react-native'
import { Platform } from 'react-native'

/** Android tells of each further finger as if it had come down on the first one's key. */
const isMisplaced = ({ nativeEvent }: GestureResponderEvent) =>
  Platform.OS === 'android' && nativeEvent.touches.length > 1

/**
 * Types as soon as a finger touches a key. React Native presses one key at a time, and the thumbs of whoever types
 * quickly overlap. Its own presses remain for screen readers and attached keyboards, and in browsers for everybody.
 */
export const useKeyTouches = (type: (key: string) => void) => {
  const views = useRef(new Map<string, View | null>())
  /** The last touch that no view around has taken. */
  const last = useRef<NativeTouchEvent>(undefined)
  /** Whether the press to come has typed with its touch. Whatever has not, types when it comes. */
  const hasTyped = useRef(false)

  const typeUnder = ({ pageX, pageY }: NativeTouchEvent) => {
    for (const [key, view] of views.current)
      view?.measure((_x, _y, width, height, left, top) => {
        const [x, y] = [pageX - left, pageY - top]
        if (x >= 0 && x < width && y >= 0 && y < height) type(key)
      })
  }

  /** For the view around the keys. */
  const around = {
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      last.current = nativeEvent
      return false
    },
    onTouchStart: (event: GestureResponderEvent) => {
      if (event.nativeEvent !== last.current || !isMisplaced(event)) return
      hasTyped.current = true
      typeUnder(event.nativeEvent)
    },
    // A screen reader or an attached keyboard presses without a touch, maybe after one that has slid off its key.
    onClickCapture: () => {
      hasTyped.current = false
    },
  }
  const getHandlers = (key: string) => ({
    ref: (view: View | null) => {
      views.current.set(key, view)
    },
    onTouchStart: (event: GestureResponderEvent) => {
      if (event.nativeEvent !== last.current || isMisplaced(event)) return
      hasTyped.current = true
      type(key)
    },
    onPress: () => {
      if (!hasTyped.current) type(key)
      hasTyped.current = false
    },
  })
  return Platform.OS === 'web'
    ? { around: {}, getHandlers: (key: string) => ({ onPress: () => type(key) }) }
    : { around, getHandlers }
}
