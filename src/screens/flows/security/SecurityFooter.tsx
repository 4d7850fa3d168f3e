import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'

interface SecurityFooterProps {
  isAlreadyAdded: boolean
  /** A portfolio is being opened or loaded. */
  isBusy: boolean
  onAdd: () => unknown
  /** Only for an ETF that may be taken out of the draft. */
  onRemove?: () => unknown
}

const styles = StyleSheet.create({ footer: { paddingTop: Metrics.grid * 2, gap: Metrics.grid * 2 } })

export const SecurityFooter = ({ isAlreadyAdded, isBusy, onAdd, onRemove }: SecurityFooterProps) => (
  <Footer type="paper" style={styles.footer}>
    <Button
      title={isAlreadyAdded ? 'Already in your portfolio' : 'Add to portfolio'}
      block
      loading={isBusy}
      disabled={isAlreadyAdded || isBusy}
      onPress={onAdd}
    />
    {onRemove && <Button title="Remove from portfolio" type="text" size="small" block onPress={onRemove} />}
  </Footer>
)
