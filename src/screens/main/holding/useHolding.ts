/*
 * Reads one holding from the store and turns its portfolios, keyed by id, into a list with the
 * heaviest first. Equal weights fall back to the lower id, so ties have a fixed order. A missing
 * holding gives an empty list.
 */
import { useAppSelector } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { compare, sum } from '@/services'
import { getHoldingAnalytics } from '@/store'

export const useHolding = ({ holdingId, type, portfolioId }: EntitiesRoutes['HoldingScreen']) => {
  const holding = useAppSelector((state) => getHoldingAnalytics(state, { id: holdingId, type, portfolioId }))
  const holdingPortfolios = Object.entries(holding?.portfolios ?? {})
    .map(([id, securities]) => ({
      id: Number(id),
      securities,
      totalWeight: sum(securities.map(({ actual_weight }) => actual_weight)),
    }))
    .sort((a, b) => compare(b.totalWeight, a.totalWeight) || a.id - b.id)
  return { holding, holdingPortfolios }
}
