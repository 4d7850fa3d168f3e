/*
 * Draws a coloured title inside a `Touchable`. No role is passed, so it counts as a button there
 * and its presses go through the guard against double presses.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Touchable } from './Touchable'

type TextButtonProps = { title: string; disabled?: boolean; onPress: () => void }

const { grid } = Metrics

/**
 * No `hitSlop` is given, so this box is the whole press target; `minHeight` keeps it tall enough
 * however small the text is.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    button: { minHeight: grid * 11, justifyContent: 'center', paddingHorizontal: grid * 2 },
    title: { color: colors.contentOnBackgroundPrimary },
    disabledTitle: { color: colors.primaryDisabled },
  })

/** A button that is drawn as text only. */
export const TextButton = ({ title, disabled, onPress }: TextButtonProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Touchable accessibilityLabel={title} disabled={disabled} onPress={onPress} style={styles.button}>
      <Typography
        size={14}
        lineHeight="small"
        align="center"
        style={[styles.title, disabled && styles.disabledTitle]}
      >
        {title}
      </Typography>
    </Touchable>
  )
}
