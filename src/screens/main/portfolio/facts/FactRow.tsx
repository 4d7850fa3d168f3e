import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.grid * 2 } })

/** The small cards under a balance, in as many lines as they need. */
export const FactRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>
