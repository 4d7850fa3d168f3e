/*
 * Turns a typed amount into an instant payment and sends the client to the bank to approve it. The
 * form is validated first; then the payment is created, and the address in its result is opened.
 * The return link carries the portfolio's id, so the way back still knows which portfolio was paid
 * into.
 */
import { useNavigation } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { defaultErrorMessage } from '@/api'
import { links } from '@/device'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useBankAccountOperationsIO, useFlowReport } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { NotificationService, trackPortfolio } from '@/services'
import { usePaymentPortfolio } from '../amount/usePaymentPortfolio'

export const useInstantPaymentAmount = ({
  portfolioId,
  accountId,
}: TunnelsRoutes['InstantPaymentAmountScreen']) => {
  const navigation = useNavigation()
  const report = useFlowReport('InstantPaymentAmountScreen')
  const target = usePaymentPortfolio(portfolioId)
  const { control, handleSubmit } = useAmountForm()
  const { isIO, createInstantPaymentIO } = useBankAccountOperationsIO()

  /** No money moves before the client approves at the bank: who has closed that page may simply press again. */
  const pay = async (form: AmountForm) => {
    // Finished once, so that the tracked amount and the requested one are the same.
    const amount = finishAmount(form.amount)
    Keyboard.dismiss()
    trackPortfolio('add_cash_instant_transfer_amount', target.portfolio, { amount })
    const { result } = await createInstantPaymentIO({
      goal_id: portfolioId,
      bank_account_id: accountId,
      redirect_uri: links.createURL('true-layer/instant-payment', { portfolioId }),
      amount,
    })
    // The client may have left while the payment was being created, and the bank's page must not
    // open over another screen.
    if (!result || !navigation.isFocused()) return
    if (!(await links.openURL(result.auth_uri))) NotificationService.showError(defaultErrorMessage)
  }

  return {
    ...target,
    control,
    isIO,
    handleContinue: () => handleSubmit(pay)(),
    handleAutoInvest: () => report('autoInvest'),
  }
}
