/*
 * Gathers the actions of the cash page: the button for adding cash, and the rows below it in the
 * order they are listed.
 */
import type { Portfolio } from '@/api'
import type { OptionButton } from '@/hooks'
import { getMoveCandidates, useAppSelector, useFundingButtons } from '@/hooks'
import { openTransactions } from '@/services'
import { useTransferButtons } from '../useTransferButtons'

export const useCashPortfolio = (portfolio: Portfolio) => {
  const { addCash, savingsPlanOption, withdrawCash, moveCashIn, moveCashOut } = useFundingButtons(portfolio)
  const hasSource = useAppSelector((state) => getMoveCandidates(state, portfolio, 'move_in').length > 0)
  const hasTarget = useAppSelector((state) => getMoveCandidates(state, portfolio, 'move_out').length > 0)
  const transferButtons = useTransferButtons(portfolio, 'PortfolioScreen')

  // Moving cash needs a portfolio at the other end, so each move is disabled if it already was or
  // if no candidate exists. The spread makes a new object and leaves the shared button as it came.
  const rows: OptionButton[] = [
    savingsPlanOption,
    ...transferButtons,
    withdrawCash,
    { ...moveCashIn, disabled: moveCashIn.disabled || !hasSource },
    { ...moveCashOut, disabled: moveCashOut.disabled || !hasTarget },
    { title: 'Transactions', visible: true, onPress: () => openTransactions({ portfolioId: portfolio.id }) },
  ]

  return { addCash, rows }
}
