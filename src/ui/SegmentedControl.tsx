/*
 * Draws equally wide tabs over a thumb that slides to the selected one. A press only calls
 * `selectTab`; the thumb moves when the owner passes the new index back, which `useTimedValue`
 * turns into an animated position. The thumb's width comes from the measured track, so it has none
 * until the first layout.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Animated, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { Touchable } from './Touchable'
import { useTimedValue } from './useTimedValue'

type SegmentedControlProps = {
  tabs: string[]
  selectedTabIndex: number
  selectTab: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/**
 * The thumb's insets of 2 repeat the track's padding. `flexBasis: 0` makes the segments equally
 * wide whatever their titles, and the thumb relies on that.
 */
const styleSheetCreator = ({ colors, isDark }: Theme) =>
  StyleSheet.create({
    track: { flexDirection: 'row', padding: 2, borderRadius: 9, backgroundColor: colors.minor },
    thumb: {
      position: 'absolute',
      top: 2,
      bottom: 2,
      left: 2,
      borderRadius: 7,
      backgroundColor: isDark ? colors.border : colors.background,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
    },
    segment: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 0,
      minHeight: 30,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 4,
    },
    title: { color: colors.contentOnBackgroundAdditional },
    selected: { color: colors.contentOnBackground },
  })

/** Switches between tabs. It keeps no state: its owner stores the position. */
export const SegmentedControl = ({ tabs, selectedTabIndex, selectTab, style }: SegmentedControlProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const [trackWidth, setTrackWidth] = useState(0)
  const position = useTimedValue(selectedTabIndex, { duration: 200 })
  // The 4 is the padding of both sides. A track of 304 with 3 tabs gives (304 - 4) / 3 = 100, so
  // the thumb at index 1 is moved by 100. The lower bounds prevent a negative width before layout
  // and a division by zero without tabs.
  const width = Math.max(0, trackWidth - 4) / Math.max(1, tabs.length)
  return (
    <View style={style}>
      <View
        accessibilityRole="tablist"
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        style={styles.track}
      >
        <Animated.View
          style={[styles.thumb, { width, transform: [{ translateX: Animated.multiply(position, width) }] }]}
        />
        {tabs.map((title, index) => {
          const selected = index === selectedTabIndex
          // Titles serve as keys, so they must differ. The segments come after the thumb and are
          // drawn over it.
          return (
            <Touchable
              key={title}
              accessibilityRole="tab"
              accessibilityLabel={title}
              accessibilityState={{ selected }}
              hitSlop={{ top: 7, bottom: 7 }}
              onPress={() => selectTab(index)}
              style={styles.segment}
            >
              <Typography
                size={14}
                lineHeight="small"
                align="center"
                weight={selected ? 'semibold' : 'regular'}
                style={[styles.title, selected && styles.selected]}
              >
                {title}
              </Typography>
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}
