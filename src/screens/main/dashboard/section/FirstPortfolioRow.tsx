/*
 * Draws a row that starts a new portfolio of the given type, for as long as useNewPortfolio
 * reports only cash portfolios.
 */
import type { Wrapper } from '@/api'
import { Anchor } from '@/ui'
import { AddRow } from '../AddRow'
import { TourStop } from '../tour/Tour'
import { useNewPortfolio } from '../useNewPortfolio'
import { sectionTitles } from './sectionTitles'

/** Offers a first portfolio to a client who holds nothing but cash. */
export const FirstPortfolioRow = ({ type }: { type: Wrapper }) => {
  const { isOnlyCashPortfolios, handleNewPortfolio } = useNewPortfolio()
  if (!isOnlyCashPortfolios) return null
  // One name serves as anchor, tour stop and test id, for example add-ISA-portfolio.
  const id = `add-${type}-portfolio`
  return (
    <Anchor name={id}>
      <TourStop id={id}>
        <AddRow
          title={`Create ${sectionTitles[type]} portfolio`}
          onPress={() => handleNewPortfolio(type)}
          testID={id}
        />
      </TourStop>
    </Anchor>
  )
}
