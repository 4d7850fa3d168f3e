import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

export const formStyles = StyleSheet.create({ fields: { gap: Metrics.margin } })
