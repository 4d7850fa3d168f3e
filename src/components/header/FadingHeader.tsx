import type { StyleProp, ViewStyle } from 'react-native'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'
import { Header } from './Header'
import { HeaderTitle } from './HeaderTitle'

type FadingHeaderProps = {
  title?: string
  /** `headerTopOpacity` of `useFadingHeader`. */
  backgroundOpacity: Animated.Value | Animated.AnimatedInterpolation<number>
  /** Of the arrow, the title and the right text. */
  tintColor?: string
  onLeftPartClick?: () => void
  /** Of the layer that fades in: its place and its colour. */
  containerStyle?: StyleProp<ViewStyle>
  rightPartText?: string
  onRightPartClick?: () => void
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
})

/** Lies over a scrolling screen: its arrow stays, its background and title come with the scrolling. */
export const FadingHeader = ({
  title,
  backgroundOpacity,
  tintColor,
  onLeftPartClick,
  containerStyle,
  rightPartText,
  onRightPartClick,
}: FadingHeaderProps) => {
  const { top } = useSafeAreaInsets()
  const minHeight = Metrics.headerHeight + top
  const rightPart = rightPartText ? { rightPartText, onRightPartClick } : {}
  return (
    <>
      <Animated.View style={[{ minHeight }, containerStyle, { opacity: backgroundOpacity }]} />
      <View style={[styles.header, { minHeight }]}>
        <Header
          hasBackButton
          headerTransparent
          tintColor={tintColor}
          onLeftPartClick={onLeftPartClick}
          {...rightPart}
          headerTitle={
            <Animated.View style={{ opacity: backgroundOpacity }}>
              <HeaderTitle style={tintColor ? { color: tintColor } : undefined}>{title}</HeaderTitle>
            </Animated.View>
          }
        />
      </View>
    </>
  )
}
