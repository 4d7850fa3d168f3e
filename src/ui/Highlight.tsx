/*
 * Flashes a tint behind its children when the id in the store equals its own. The effect starts
 * the animation and then clears the stored id, which runs the effect once more; that run returns
 * early, and as there is no cleanup the flash plays on to its end.
 */
import type { ReactNode } from 'react'
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Animated } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { AppActions, getHighlighting } from '@/store'
import { useTheme } from '@/theme'

/**
 * Four steps of 750 ms make 3 seconds. The last must be 0, or a tint would stay behind.
 */
const flashes = [0.8, 0.5, 0.8, 0]

type HighlightProps = { id: string; children?: ReactNode; style?: StyleProp<ViewStyle> }

/** Lights up when the store asks to point out its content. */
export const Highlight = ({ id, children, style }: HighlightProps) => {
  const { background, secondary } = useTheme().theme.colors
  const dispatch = useDispatch()
  const highlightId = useSelector(getHighlighting)
  const [light] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (highlightId !== id) return
    const steps = flashes.map((toValue) =>
      Animated.timing(light, { toValue, duration: 750, useNativeDriver: false }),
    )
    Animated.sequence(steps).start()
    // Reset at once, so that the same content can be pointed out again.
    dispatch(AppActions.highlight({ highlightId: '' }))
  }, [highlightId, id])
  // The alpha is appended as two hex digits, so both theme colours have to be six-digit hex.
  const backgroundColor = light.interpolate({
    inputRange: [0, 1],
    outputRange: [`${background}00`, `${secondary}80`],
  })
  return <Animated.View style={[style, { backgroundColor }]}>{children}</Animated.View>
}
