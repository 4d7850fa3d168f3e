/*
 * Spacing for the AutoInvest screens; `message` also grows to centre short content vertically.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

export const styles = StyleSheet.create({
  form: { padding: margin, gap: grid * 5 },
  message: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 5 },
})
