import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'

const styles = StyleSheet.create({ text: { marginVertical: Metrics.margin * 2 } })

export const EmptyPortfolio = () => (
  <Typography align="center" style={styles.text}>
    No equities in your portfolio
  </Typography>
)
