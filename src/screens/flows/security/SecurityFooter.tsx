import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'

interface SecurityFooterProps {
  isAlreadyAdded: boolean
  /** A portfolio is being opened or loaded. */
  isBusy: boolean
  onAdd: () => unknown
  /** Only for an ETF that can become a portfolio by itself. */
  onInvest?: () => unknown
  /** Only for an ETF that may be taken out of the draft. */
  onRemove?: () => unknown
}

const { grid } = Metrics

const styles = StyleSheet.create({
  footer: { paddingTop: grid * 2 },
  row: { flexDirection: 'row', gap: grid * 2 },
  button: { flex: 1 },
})

export const SecurityFooter = ({
  isAlreadyAdded,
  isBusy,
  onAdd,
  onInvest,
  onRemove,
}: SecurityFooterProps) => (
  <Footer type="paper" style={styles.footer}>
    <View style={styles.row}>
      {onInvest && (
        <View style={styles.button}>
          <Button title="Invest now" block disabled={isBusy} onPress={onInvest} />
        </View>
      )}
      <View style={styles.button}>
        <Button
          title={isAlreadyAdded ? 'Already in your portfolio' : 'Add to portfolio'}
          type={onInvest ? 'outline' : 'primary'}
          block
          loading={isBusy}
          disabled={isAlreadyAdded || isBusy}
          onPress={onAdd}
        />
      </View>
    </View>
    {onRemove && <Button title="Remove from portfolio" type="text" size="small" block onPress={onRemove} />}
  </Footer>
)
