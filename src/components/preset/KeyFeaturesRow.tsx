import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Ticker } from '../../ui/Ticker'
import { ListItem } from '../listItem/ListItem'
import { openKeyFeatures } from './openKeyFeatures'

interface KeyFeaturesRowProps {
  preset?: Preset | null
  /** Of the portfolio, where the page doesn't name it. */
  name?: string
  /** Opens another document than the preset's. */
  onPress?: () => unknown
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { marginHorizontal: -margin, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
    title: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    name: { flexShrink: 1 },
    format: { alignSelf: 'center', flexShrink: 0 },
  })

/** Opens a preset's document. It reaches over the margins of the padded page that it stands in. */
export const KeyFeaturesRow = ({ preset, name, onPress }: KeyFeaturesRowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const title = (
    <View style={styles.title}>
      <Typography lineHeight="small" numberOfLines={1} style={styles.name}>
        {name === undefined ? 'Key Features document' : `Key Features document (${name})`}
      </Typography>
      <Ticker title="PDF" style={styles.format} />
    </View>
  )
  const open = onPress ?? (() => openKeyFeatures(preset))
  return <ListItem title={title} border="solid" onPress={open} style={styles.row} />
}
