import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

export const pageStyles = StyleSheet.create({
  page: { padding: margin, gap: grid * 3 },
})
