import type { Wrapper } from '@/api'
import { AddRow } from '../AddRow'
import { useNewPortfolio } from '../useNewPortfolio'
import { sectionTitles } from './sectionTitles'

/** For a client who holds nothing but cash. */
export const FirstPortfolioRow = ({ type }: { type: Wrapper }) => {
  const { isOnlyCashPortfolios, handleNewPortfolio } = useNewPortfolio()
  if (!isOnlyCashPortfolios) return null
  return (
    <AddRow
      title={`Create ${sectionTitles[type]} portfolio`}
      onPress={() => handleNewPortfolio(type)}
      testID={`add-${type}-portfolio`}
    />
  )
}
