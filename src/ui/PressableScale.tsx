/*
 * Animates a Pressable down to 97% of its size on press-in and back on press-out, 100 ms each way.
 * Taps reach `onPress` through `useShownPress`, whose `isWaiting` fades the button and marks it
 * busy. With neither `onPress` nor `onLongPress` it becomes a plain View that keeps just the test
 * id, the style and the children.
 */
import type { ReactNode } from 'react'
import { useState } from 'react'
import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native'
import { Animated, Platform, Pressable, View } from 'react-native'
import { widePress } from '@/device'
import { outerButtonRole } from './outerButtonRole'
import { tellBusy } from './tellBusy'
import { faded, useShownPress } from './useShownPress'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

type PressableScaleProps = Omit<PressableProps, 'children' | 'onPress' | 'style'> & {
  children?: ReactNode
  onPress?: (() => unknown) | null
  style?: StyleProp<ViewStyle>
}

/** Shrinks a little while pressed, and ignores a double press. Without a handler it lets presses through. */
export const PressableScale = (props: PressableScaleProps) => {
  const { children, style, onPress, onPressIn, onPressOut, ...rest } = props
  const { press, isWaiting } = useShownPress(onPress, 'first')
  const [scale] = useState(() => new Animated.Value(1))
  const scaleTo = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 100, useNativeDriver: Platform.OS !== 'web' }).start()
  // The hooks have to stay above this return, or their number would change when a handler comes or
  // goes.
  if (!onPress && !rest.onLongPress) {
    return (
      <View testID={rest.testID} style={style}>
        {children}
      </View>
    )
  }
  const handlePressIn = (event: GestureResponderEvent) => {
    // What only answers a long press must not look like a button.
    if (onPress) scaleTo(0.97)
    onPressIn?.(event)
  }
  const handlePressOut = (event: GestureResponderEvent) => {
    scaleTo(1)
    onPressOut?.(event)
  }
  // Order matters: `rest` can replace the role and the busy state, but not the press handlers that
  // follow it.
  return (
    <AnimatedPressable
      role={onPress ? outerButtonRole : undefined}
      aria-busy={tellBusy(isWaiting || undefined, rest.accessibilityLabel)}
      {...rest}
      {...widePress}
      onPress={onPress && press}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[style, { transform: [{ scale }] }, isWaiting && faded]}
    >
      {children}
    </AnimatedPressable>
  )
}
