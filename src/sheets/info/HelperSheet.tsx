/*
 * Shows an optional title over a text or over whatever the caller draws, in a sheet as high as its
 * content. It keeps no state; opening and closing go through the caller's ref.
 */
import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import { SheetTitle } from '../../ui/SheetTitle'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'

export type HelperSheetProps = {
  ref?: Ref<BottomSheetHandle>
  title?: string
  /**
   * A string is set in the sheet's own text style. A function is called on each drawing and its
   * result is placed as it is, so it brings its own styling.
   */
  content?: string | (() => ReactNode)
  /**
   * Applied last, so it can override the margins of the box, the bottom one included.
   */
  style?: StyleProp<ViewStyle>
}

const { margin } = Metrics

const styles = StyleSheet.create({
  box: { marginHorizontal: margin, marginTop: margin },
  title: { marginBottom: margin },
})

/** A short explanation, which also opens over another sheet. */
export const HelperSheet = ({ ref, title, content, style }: HelperSheetProps) => {
  // Added to three margins below the content, which keeps the text clear of the home indicator on
  // phones that have one.
  const { bottom } = useSafeAreaInsets()
  return (
    <BottomSheet ref={ref} height="CONTENT_HEIGHT">
      <View style={[styles.box, { marginBottom: margin * 3 + bottom }, style]}>
        {title !== undefined && (
          <Heading align="center" style={styles.title}>
            {title}
          </Heading>
        )}
        {typeof content === 'function' ? content() : content && <SheetTitle size={14}>{content}</SheetTitle>}
      </View>
    </BottomSheet>
  )
}
