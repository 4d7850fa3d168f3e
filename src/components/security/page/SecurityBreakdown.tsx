/*
 * Shows the breakdown of an ETF under its own heading, or nothing if the type isn't STOCK.
 */
import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { Metrics } from '@/theme'
import { Heading } from '../../../ui/Heading'
import type { HoldingPress } from '../summary/Pane'
import { SecuritySummary } from '../summary/SecuritySummary'

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 4 } })

/** Only an ETF of shares can be looked through. */
export const SecurityBreakdown = ({
  security,
  onHoldingPress,
}: {
  security?: Security
  onHoldingPress?: HoldingPress
}) => {
  // Also covers an ETF that hasn't loaded, whose type is undefined, so the id below is certain to
  // exist.
  if (security?.type !== 'STOCK') return null
  return (
    <View style={styles.block}>
      <Heading>ETF breakdown</Heading>
      <SecuritySummary securityId={security.id} onHoldingPress={onHoldingPress} />
    </View>
  )
}
