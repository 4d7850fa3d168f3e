/*
 * Edits the cash buffer of a portfolio: the form starts from the stored amount, and saving sends
 * the typed one and moves the journey on only when the request brings no error.
 */
import { Keyboard } from 'react-native'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useFlowReport, usePortfolioOperations } from '@/hooks'
import { NotificationService, roundDown } from '@/services'
import { getPortfolio } from '@/store'

export const useAutoInvestAmount = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('AutoInvestAmountScreen')
  const { isPortfolioIO, setMinAutoInvestAmount } = usePortfolioOperations()
  // Null or undefined when there is no buffer or no such portfolio in the store; the field then
  // starts empty, while 0 still counts as a buffer.
  const buffer = useAppSelector((state) => getPortfolio(state, portfolioId)?.min_autoinvest_amount)
  // The field shows whole pounds, and what it shows is what is saved.
  const { control, handleSubmit } = useAmountForm(buffer == null ? '' : roundDown(buffer, 0))

  const save = async ({ amount }: AmountForm) => {
    Keyboard.dismiss()
    const { error } = await setMinAutoInvestAmount({
      portfolioId,
      min_autoinvest_amount: finishAmount(amount),
    })
    if (error) return
    report('next')
    NotificationService.showSuccess('Cash buffer added')
  }

  return { isIO: isPortfolioIO, control, handleSave: () => handleSubmit(save)() }
}
