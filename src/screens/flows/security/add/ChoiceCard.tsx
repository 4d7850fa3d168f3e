/*
 * Draws a title and an optional subtitle either as a pressable card or, without `onPress`, as a
 * plain box. A press is remembered here until the handler's promise settles, while `isBusy` comes
 * from the parent and disables the card. The spinner needs both.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card } from '@/ui'
import { Box } from '../Box'

interface ChoiceCardProps {
  title: string
  subtitle?: string
  /** Some choice is being carried out. */
  isBusy: boolean
  /** Without it the card can't be pressed. */
  onPress?: () => unknown
  testID?: string
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', alignItems: 'center', gap: grid * 3, padding: margin },
    texts: { flexGrow: 1, flexShrink: 1, gap: grid },
    subtitle: { color: colors.contentOnBackgroundAdditional },
  })

/** One of the portfolios that the ETF can be added to, or a new one. */
export const ChoiceCard = ({ title, subtitle, isBusy, onPress, testID }: ChoiceCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primary } = useTheme().theme.colors
  // `isBusy` is the same for cards that share a choice, so this tells which of them was pressed.
  const [isChosen, setChosen] = useState(false)
  const press = async () => {
    // Cleared again after the wait: otherwise this card would also spin when another card's choice
    // makes `isBusy` true.
    setChosen(true)
    await onPress?.()
    setChosen(false)
  }
  const texts = (
    <View style={styles.texts}>
      <Typography size={18} weight="semibold" lineHeight="small">
        {title}
      </Typography>
      {subtitle !== undefined && (
        <Typography size={14} style={styles.subtitle}>
          {subtitle}
        </Typography>
      )}
    </View>
  )
  if (!onPress) return <Box>{texts}</Box>
  return (
    <Card testID={testID} disabled={isBusy} onPress={press} contentStyle={styles.card}>
      {texts}
      {isChosen && isBusy && <ActivityIndicator color={primary} />}
    </Card>
  )
}
