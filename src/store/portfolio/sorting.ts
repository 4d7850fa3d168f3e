import type { Portfolio, PortfolioSecurity } from '@/api'
import { compare } from '@/services'

const wrappers = ['GIA', 'ISA', 'SIPP']
const manageTypes = ['CASH', 'MANAGED', 'SELF_SELECTED', 'DIY']

/** Portfolios that the client hasn't placed come after the placed ones. */
const UNPLACED = 1000

/** Where the client has put each wrapper; nothing unless every wrapper has its place. */
const getWrapperPlaces = (portfolios: Portfolio[]) => {
  const places = new Map<string, number>()
  for (const { regulatory_type, display } of portfolios)
    if (display?.regulatory_type_position != null)
      places.set(regulatory_type, display.regulatory_type_position)
  return portfolios.every((portfolio) => places.has(portfolio.regulatory_type)) ? places : undefined
}

/** A copy in the order of the dashboard: as the client arranged it, else by kind. */
export const getSortedPortfolioList = (portfolios: Portfolio[]) => {
  const places = getWrapperPlaces(portfolios)
  const getRanks = ({ regulatory_type, manage_type, display }: Portfolio) => [
    places?.get(regulatory_type) ?? 0,
    wrappers.indexOf(regulatory_type),
    display?.position ?? UNPLACED,
    manageTypes.indexOf(manage_type),
  ]
  return portfolios
    .map((portfolio) => ({ portfolio, ranks: getRanks(portfolio) }))
    .sort((first, second) => {
      const at = first.ranks.findIndex((rank, index) => rank !== second.ranks[index])
      return at < 0 ? 0 : first.ranks[at]! - second.ranks[at]!
    })
    .map(({ portfolio }) => portfolio)
}

/** A copy with the greatest target first; among equals the greatest value, then those without a target. */
export const sortHoldings = (holdings: PortfolioSecurity[]) =>
  [...holdings].sort(
    (first, second) =>
      compare(second.target_weight, first.target_weight) ||
      compare(second.value, first.value) ||
      Number(first.target_weight !== null) - Number(second.target_weight !== null),
  )
