import { StyleSheet } from 'react-native'
import type { Decimal } from '@/api'
import { formatMoney } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Footer } from '@/ui'

interface WithdrawFooterProps {
  /** Given when the portfolio can only be withdrawn as a whole. */
  wholeBalance?: Decimal
  isIO: boolean
  disabled?: boolean
  onWithdraw: () => unknown
}

const styles = StyleSheet.create({ footer: { gap: Metrics.grid * 3 } })

export const WithdrawFooter = ({ wholeBalance, isIO, disabled = false, onWithdraw }: WithdrawFooterProps) => (
  <Footer style={styles.footer}>
    {wholeBalance !== undefined && (
      <Typography size={14} weight="semibold" align="center">
        {`Your whole available balance of ${formatMoney(wholeBalance, { isFloat: true })} will be withdrawn`}
      </Typography>
    )}
    <Button title="Withdraw" block loading={isIO} disabled={disabled || isIO} onPress={onWithdraw} />
  </Footer>
)
