import type { Portfolio } from '@/api'
import type { OptionButton } from '@/hooks'
import { useFundingButtons } from '@/hooks'

export const useCashPortfolio = (portfolio: Portfolio) => {
  const { addCash, savingsPlanOption, withdrawCash } = useFundingButtons(portfolio)

  const rows: OptionButton[] = [savingsPlanOption, withdrawCash]

  return { addCash, rows }
}
