import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ScrollView, StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

interface FilterRowProps {
  ref?: Ref<ScrollView>
  children: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  // A scrolling list takes no presses beyond its edges, so its padding makes room for the chips' touch areas.
  row: { flexGrow: 0, flexShrink: 0, marginTop: grid, marginBottom: -grid * 2 },
  chips: { gap: grid * 3, paddingHorizontal: margin, paddingVertical: grid * 2 },
})

/** Chips side by side, from edge to edge of the screen, three grid units under what precedes them. */
export const FilterRow = ({ ref, children, style, testID }: FilterRowProps) => (
  <ScrollView
    ref={ref}
    testID={testID}
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={[styles.row, style]}
    contentContainerStyle={styles.chips}
  >
    {children}
  </ScrollView>
)
