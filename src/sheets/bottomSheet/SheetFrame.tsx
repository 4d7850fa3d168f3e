import type { BottomSheetBackgroundProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'

// These replace the package's own background and handle, which screen readers announce as sliders. That handle also
// goes by the width of a browser's window, not of the app's frame.

const { grid, window } = Metrics

const styles = StyleSheet.create({
  background: { borderRadius: 15 },
  handle: { padding: 10, cursor: 'pointer' },
  indicator: { alignSelf: 'center', width: window.width * 0.075, height: grid, borderRadius: grid },
})

export const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
)

type SheetGripProps = BottomSheetHandleProps & {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

export const SheetGrip = ({ style, indicatorStyle }: SheetGripProps) => (
  <View style={[styles.handle, style]}>
    <View style={[styles.indicator, indicatorStyle]} testID="sheet-grip" />
  </View>
)
