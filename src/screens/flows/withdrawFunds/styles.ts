import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

export const styles = StyleSheet.create({
  message: { flexGrow: 1, justifyContent: 'center', padding: Metrics.margin, gap: Metrics.grid * 5 },
})
