/*
 * Sets a title and a tag for each format in a row that wraps when it runs out of width. The format
 * is the key, so it may appear only once.
 */
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Ticker } from '@/ui'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: Metrics.grid * 2 },
  format: { alignSelf: 'auto' },
})

export const ReportTypeOptionTitle = ({ title, formats }: { title: string; formats: string[] }) => (
  <View style={styles.row}>
    <Typography lineHeight="small">{title}</Typography>
    {formats.map((format) => (
      <Ticker key={format} title={format} style={styles.format} />
    ))}
  </View>
)
