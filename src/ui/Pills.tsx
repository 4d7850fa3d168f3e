/*
 * Draws a row of rounded tabs and reports a press by its index. It holds no state: a pill looks
 * selected only once the owner passes the new `selectedIndex` back in.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Touchable } from './Touchable'

/**
 * `selectedIndex` counts from 0; when it is left out or beyond the list, no pill is selected.
 * Without `labels` the row is empty.
 */
type PillsProps = { labels?: string[]; selectedIndex?: number; onPress?: (index: number) => unknown }

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: { flexDirection: 'row' },
    pill: {
      paddingHorizontal: grid * 3,
      paddingVertical: grid,
      marginHorizontal: grid * 2,
      borderRadius: grid * 3,
      backgroundColor: colors.minor,
    },
    selectedPill: { backgroundColor: colors.contentOnBackgroundAdditional },
    label: { color: colors.contentOnBackgroundMinor },
    selectedLabel: { color: colors.background },
  })

export const Pills = ({ labels = [], selectedIndex, onPress }: PillsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View accessibilityRole="tablist" style={styles.container}>
      {labels.map((label, index) => {
        // One flag drives both the colours and the state given to screen readers, so the two can't
        // disagree.
        const selected = index === selectedIndex
        // The label is also the key, so no two labels may be the same.
        return (
          <Touchable
            key={label}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            hitSlop={{ top: 10, bottom: 10, left: grid * 2, right: grid * 2 }}
            onPress={() => onPress?.(index)}
          >
            <View style={[styles.pill, selected && styles.selectedPill]}>
              <Typography
                size={14}
                lineHeight="small"
                style={[styles.label, selected && styles.selectedLabel]}
              >
                {label}
              </Typography>
            </View>
          </Touchable>
        )
      })}
    </View>
  )
}
