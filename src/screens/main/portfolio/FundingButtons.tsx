import type { Portfolio } from '@/api'
import { useFundingButtons } from '@/hooks'
import { trackPageClick } from '@/services'
import { isManaged } from '@/store'
import { PageButtons } from './PageButtons'

/** The footer of a portfolio that invests by itself whatever is paid in. */
export const FundingButtons = ({ portfolio }: { portfolio: Portfolio }) => {
  const { addCash } = useFundingButtons(portfolio)
  const handleAddFunds = () => {
    trackPageClick(portfolio, addCash.title)
    return addCash.onPress()
  }
  const width = isManaged(portfolio) ? 1 : 1.25
  return <PageButtons portfolio={portfolio} title="Add funds" onPress={handleAddFunds} width={width} />
}
