/*
 * Draws one tappable answer as a borderless card with a centred title, for the steps that are
 * answered by a single press.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card } from '@/ui'

const { grid, margin } = Metrics

/**
 * The height is a minimum and not fixed, so a title that wraps or is shown in large letters makes
 * the card taller.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { minHeight: grid * 13, justifyContent: 'center', paddingHorizontal: margin },
    title: { color: colors.backgroundBlue },
  })

/** One answer among some, on the coloured sheet. */
export const CardButton = ({ title, onPress }: { title: string; onPress: () => unknown }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // `Card` takes its background as a prop, so this colour is read from the theme directly and not
  // through the style sheet.
  const { contentOnColorWhite } = useTheme().theme.colors
  return (
    <Card
      borderWidth={0}
      backgroundColor={contentOnColorWhite}
      contentStyle={styles.content}
      onPress={onPress}
    >
      <Typography weight="semibold" lineHeight="small" align="center" style={styles.title}>
        {title}
      </Typography>
    </Card>
  )
}
