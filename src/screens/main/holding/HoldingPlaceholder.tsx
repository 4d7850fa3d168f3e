/*
 * Draws the outline of a holding's page while its figures are loading. The two flags choose the
 * shapes: a company gets two badges and an extra short line, one portfolio gets two short lines
 * above the second block, and all portfolios get one below it.
 */
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { PlaceholderBlock, PlaceholderText } from '@/ui'

const { grid } = Metrics

const styles = StyleSheet.create({
  shapes: { gap: grid * 4 },
  short: { width: '50%' },
  badges: { flexDirection: 'row', gap: grid * 2 },
  badge: { width: grid * 24, height: grid * 7 },
  block: { height: grid * 20 },
  list: { height: grid * 36 },
})

export const HoldingPlaceholder = ({
  isCompany,
  isOnePortfolio,
}: {
  isCompany: boolean
  isOnePortfolio: boolean
}) => {
  // One element can stand in several places, because React elements are immutable descriptions.
  const line = <PlaceholderText size={14} style={styles.short} />
  return (
    <View style={styles.shapes}>
      <PlaceholderText size={24} />
      {isCompany && (
        <View style={styles.badges}>
          <PlaceholderBlock style={styles.badge} />
          <PlaceholderBlock style={styles.badge} />
        </View>
      )}
      <PlaceholderBlock style={styles.block} />
      {isCompany && line}
      <PlaceholderText size={18} />
      {isOnePortfolio && line}
      {isOnePortfolio && line}
      <PlaceholderBlock style={styles.block} />
      {!isOnePortfolio && line}
      <PlaceholderBlock style={styles.list} />
    </View>
  )
}
