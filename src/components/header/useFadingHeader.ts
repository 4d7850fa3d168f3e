import { useState } from 'react'
import { Animated, Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'

/** How far the content scrolls until the header has fully appeared. */
const distance = 64

const createFade = () => {
  const scrollY = new Animated.Value(0)
  const headerTop = scrollY.interpolate({
    inputRange: [0, distance],
    outputRange: [0, -distance],
    extrapolate: 'clamp',
  })
  const headerContentOpacity = headerTop.interpolate({
    inputRange: [-distance, 0],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
  const headerTopOpacity = headerContentOpacity.interpolate({
    inputRange: [0, 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  })
  const handleScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver: Platform.OS !== 'web',
  })
  return { scrollY, handleScroll, headerTop, headerContentOpacity, headerTopOpacity }
}

/** What fades and shifts a `FadingHeader` and the block under it while an animated list scrolls. */
export const useFadingHeader = () => {
  const { top } = useSafeAreaInsets()
  const [fade] = useState(createFade)
  return { ...fade, headerLayoutHeight: distance + Metrics.headerHeight + top }
}
