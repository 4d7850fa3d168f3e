/*
 * Renders a text link that can be pressed.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { Touchable } from '@/ui'

/**
 * `flex-start` keeps the touchable as wide as its text, so the empty rest of the row doesn't
 * react.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    link: { alignSelf: 'flex-start' },
    title: { color: colors.contentOnBackgroundPrimary },
  })

/** The way to change what stands above it. */
export const FieldLink = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // `hitSlop` widens the area to press by 10 on each side without moving the layout.
  return (
    <Touchable hitSlop={10} onPress={onPress} style={styles.link}>
      <Typography style={styles.title}>{title}</Typography>
    </Touchable>
  )
}
