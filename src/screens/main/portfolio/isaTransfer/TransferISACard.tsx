/*
 * Invites the client to fill in a form for transferring an ISA, and lets them dismiss the
 * invitation. Both ways out call `closeISAPanelIO`; completing also starts the form's flow. The
 * card keeps no state of its own: it shows for as long as the portfolio it is given carries the
 * mark `transferring_in_process`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppDispatch, usePortfolioOperationsIO } from '@/hooks'
import { isISA, NavigationActions } from '@/store'
import { iconStyles, Metrics, useTheme } from '@/theme'
import { Button, Card, Heading, Icon, Touchable } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  card: { padding: margin, paddingTop: grid * 6, gap: margin },
  message: { alignItems: 'center', gap: grid * 3 },
  close: { position: 'absolute', top: 0, right: 0, padding: grid * 3 },
})

/** Leads to the form, while the platform marks this ISA as waiting for a transfer. */
export const TransferISACard = ({ portfolio }: { portfolio: Portfolio }) => {
  const dispatch = useAppDispatch()
  const { primary, contentOnBackgroundMinor } = useTheme().theme.colors
  const { closeISAPanelIO } = usePortfolioOperationsIO()
  const portfolioId = portfolio.id
  // Covers a portfolio that isn't an ISA, an ISA without its `isa` details, and one whose mark
  // isn't set. It has to follow the hooks, which must run on each render.
  if (!isISA(portfolio) || !portfolio.isa?.transferring_in_process) return null

  // The flow is set first and the closing call isn't awaited, so the form doesn't depend on how
  // that call ends.
  const handleComplete = () => {
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-transfer-isa', parameters: { portfolioId } }))
    closeISAPanelIO({ portfolioId })
  }
  return (
    <Card contentStyle={styles.card} testID="transfer-isa-card">
      <View style={styles.message}>
        <Icon size={64} source="transferISA" tintColor={primary} />
        <Heading size={20} align="center">
          {'Transfer an existing ISA\nto Brimvale'}
        </Heading>
      </View>
      <Button title="Complete online form" block onPress={handleComplete} />
      <Touchable
        accessibilityLabel="Close"
        onPress={() => closeISAPanelIO({ portfolioId })}
        waitingSign={<ActivityIndicator color={primary} style={iconStyles.size24} />}
        style={styles.close}
      >
        <Icon size={24} source="close" tintColor={contentOnBackgroundMinor} />
      </Touchable>
    </Card>
  )
}
