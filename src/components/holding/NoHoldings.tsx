import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'

const styles = StyleSheet.create({ empty: { marginTop: Metrics.margin * 2 } })

export const NoHoldings = () => (
  <View style={styles.empty}>
    <Typography align="center">No holdings found.</Typography>
    <Typography align="center">Please try a different search</Typography>
  </View>
)
