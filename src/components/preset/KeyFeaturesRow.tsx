import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Ticker } from '../../ui/Ticker'
import { ListItem } from '../listItem/ListItem'
import { openKeyFeatures } from './openKeyFeatures'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { marginHorizontal: -margin, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
    title: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    format: { alignSelf: 'center' },
  })

/** Opens a preset's document. It reaches over the margins of the padded page that it stands in. */
export const KeyFeaturesRow = ({ preset }: { preset?: Preset | null }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const title = (
    <View style={styles.title}>
      <Typography lineHeight="small">Key Features document</Typography>
      <Ticker title="PDF" style={styles.format} />
    </View>
  )
  return <ListItem title={title} border="solid" onPress={() => openKeyFeatures(preset)} style={styles.row} />
}
