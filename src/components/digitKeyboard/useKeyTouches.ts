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
  /** The last touch that no view around has taken, unless a press without one has come since. */
  const last = useRef<NativeTouchEvent>(undefined)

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
      if (event.nativeEvent === last.current && isMisplaced(event)) typeUnder(event.nativeEvent)
    },
    onClickCapture: () => {
      last.current = undefined
    },
  }
  const getHandlers = (key: string) => ({
    ref: (view: View | null) => {
      views.current.set(key, view)
    },
    onTouchStart: (event: GestureResponderEvent) => {
      if (event.nativeEvent === last.current && !isMisplaced(event)) type(key)
    },
    onPress: () => {
      if (!last.current) type(key)
    },
  })
  return Platform.OS === 'web'
    ? { around: {}, getHandlers: (key: string) => ({ onPress: () => type(key) }) }
    : { around, getHandlers }
}
