/*
 * Closes the withdrawal pages with the button and, for a whole withdrawal, the sum that will go.
 */
import type { Decimal } from '@/api'
import { formatMoney } from '@/services'
import { Typography } from '@/theme'
import { Button, Footer } from '@/ui'

interface WithdrawFooterProps {
  /** Given when the portfolio can only be withdrawn as a whole. */
  wholeBalance?: Decimal
  /**
   * Shows the button as loading and blocks it, whatever `disabled` says.
   */
  isIO: boolean
  disabled?: boolean
  onWithdraw: () => unknown
}

/**
 * The sum is tested against undefined, so a whole balance of zero would still be shown.
 */
export const WithdrawFooter = ({ wholeBalance, isIO, disabled = false, onWithdraw }: WithdrawFooterProps) => (
  <Footer>
    {wholeBalance !== undefined && (
      <Typography size={14} weight="semibold" align="center">
        {`Your whole available balance of ${formatMoney(wholeBalance, { isFloat: true })} will be withdrawn`}
      </Typography>
    )}
    <Button title="Withdraw" block loading={isIO} disabled={disabled || isIO} onPress={onWithdraw} />
  </Footer>
)
