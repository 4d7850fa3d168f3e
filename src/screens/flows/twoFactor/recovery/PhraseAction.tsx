/*
 * Draws a small card button with a tinted icon beside its title, made to share a row with others.
 */
import { StyleSheet } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon } from '@/ui'

const { grid } = Metrics

/**
 * flex: 1 gives the cards of one row equal widths; flexShrink lets a long title wrap beside the
 * icon.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: grid * 3,
    gap: grid * 2,
  },
  title: { flexShrink: 1 },
})

/**
 * onPress may return anything, so async handlers fit too.
 */
type PhraseActionProps = { title: string; icon: IconName<24>; onPress: () => unknown }

export const PhraseAction = ({ title, icon, onPress }: PhraseActionProps) => {
  const { primary } = useTheme().theme.colors
  return (
    <Card style={styles.card} contentStyle={styles.content} accessibilityLabel={title} onPress={onPress}>
      <Icon size={24} source={icon} tintColor={primary} />
      <Typography lineHeight="small" style={styles.title}>
        {title}
      </Typography>
    </Card>
  )
}
