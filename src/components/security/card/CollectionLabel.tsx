import { StyleSheet } from 'react-native'
import type { Security } from '@/api'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card } from '../../../ui/Card'
import { CollectionIcon } from '../../banner/CollectionIcon'
import { getContentColors } from '../../banner/contentStyles'

interface CollectionLabelProps {
  collection: NonNullable<Security['collections']>[number]
  /** The chip's place among `length` chips, in rows that wrap. */
  index: number
  length: number
  /** Without it the chip takes no press. */
  onOpenCollection?: () => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  chip: { marginTop: grid * 3, maxWidth: '100%' },
  beforeAnother: { marginRight: grid * 3 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: grid * 2,
    paddingVertical: grid * 3,
    paddingHorizontal: margin,
  },
  title: { flexShrink: 1 },
})

/** A collection that holds an ETF, in the collection's colours. */
export const CollectionLabel = ({ collection, index, length, onOpenCollection }: CollectionLabelProps) => {
  const { title, style, background_color, icon_url, icon_dark_theme } = collection
  const { surface, text: color } = getContentColors(useTheme().theme, style, background_color)
  return (
    <Card
      borderWidth={0}
      backgroundColor={surface}
      onPress={onOpenCollection}
      style={[styles.chip, index < length - 1 && styles.beforeAnother]}
      contentStyle={styles.content}
    >
      <CollectionIcon icon={icon_url} iconDarkTheme={icon_dark_theme} size={16} />
      <Typography size={14} style={[styles.title, { color }]}>
        {title}
      </Typography>
    </Card>
  )
}
