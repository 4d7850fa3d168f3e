/*
 * Draws one block of a menu: a label above a thin line, then a row for each entry. Titles serve as
 * keys, so they must differ within a section.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { MenuEntry } from '../MenuRow'
import { MenuRow } from '../MenuRow'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    top: {
      marginHorizontal: margin,
      paddingBottom: grid * 2,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border,
    },
    label: { color: colors.contentOnBackgroundMinor },
  })

/** Without entries not even its label shows. */
export const SettingsSection = ({ label, entries }: { label: string; entries: MenuEntry[] }) => {
  // Stands before the early return because hooks must run in the same order on every render, also
  // when an empty list fills later.
  const styles = useStyleSheet(styleSheetCreator)
  if (entries.length === 0) return null
  return (
    <View>
      <View style={styles.top}>
        <Typography accessibilityRole="header" size={12} style={styles.label}>
          {label}
        </Typography>
      </View>
      {entries.map((entry) => (
        <MenuRow key={entry.title} {...entry} />
      ))}
    </View>
  )
}
