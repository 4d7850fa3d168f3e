import type { Ref } from 'react'
import { useEffect, useImperativeHandle, useRef } from 'react'
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native'
import { Animated, StyleSheet, View } from 'react-native'
import { KeyboardEvents } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'
import { ScrollContext } from './anchors/ScrollContext'
import { scrollsToTop } from './scrollsToTop'
import { useBottomTabBar } from './useBottomTabBar'

type ContentProps = Omit<ScrollViewProps, 'style'> & {
  ref?: Ref<ScrollView>
  /** Of the content, not of the scroll view around it. */
  style?: StyleProp<ViewStyle>
  scrollable?: boolean
  /** Scrolls to its end when the keyboard opens. */
  keyboard?: boolean
  hasTabBar?: boolean
  hasTransparentFooter?: boolean
}

const { footerHeight, margin } = Metrics

const styles = StyleSheet.create({ content: { flex: 1 } })

/** The body of a screen. */
export const Content = ({
  ref,
  style,
  scrollable = false,
  keyboard = false,
  hasTabBar = false,
  hasTransparentFooter = false,
  children,
  ...rest
}: ContentProps) => {
  const scrollRef = useRef<ScrollView>(null)
  const { bottom } = useSafeAreaInsets()
  const tabBarPadding = useBottomTabBar()
  useImperativeHandle(ref, () => scrollRef.current as ScrollView, [scrollable])
  useEffect(() => {
    if (!keyboard || !scrollable) return
    const listener = KeyboardEvents.addListener('keyboardDidShow', () => scrollRef.current?.scrollToEnd())
    return () => listener.remove()
  }, [keyboard, scrollable])

  const body = [
    style,
    hasTabBar && tabBarPadding,
    hasTransparentFooter && { paddingBottom: bottom + margin + footerHeight },
  ]
  if (!scrollable)
    return (
      <View {...rest} style={[styles.content, body]}>
        {children}
      </View>
    )
  return (
    <Animated.ScrollView
      ref={scrollRef}
      scrollsToTop={scrollsToTop}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={body}
      {...rest}
      style={styles.content}
    >
      <ScrollContext value={scrollRef}>{children}</ScrollContext>
    </Animated.ScrollView>
  )
}
