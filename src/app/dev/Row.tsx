/*
 * Places its children side by side, centred vertically, and wraps them when the width runs out.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Metrics.grid * 3 },
})

export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>
