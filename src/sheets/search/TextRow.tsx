import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'

export const textRowHeight = Metrics.grid * 12

const styles = StyleSheet.create({ text: { marginHorizontal: Metrics.margin } })

/** A result of a search that is only its name. */
export const TextRow = ({ text, testID }: { text: string; testID: string }) => (
  <Typography numberOfLines={2} lineHeight="small" style={styles.text} testID={testID}>
    {text}
  </Typography>
)
