import type { Id } from '../../src/api/records/common'
import type { Units } from './amount'
import { mulDiv } from './amount'
import type { HoldingState, PortfolioState, SoldHolding } from './state'

export const findHolding = ({ holdings }: PortfolioState, securityId: Id) =>
  holdings.find((each) => each.securityId === securityId)

/** Adds what was bought, at what was paid for it. */
export const addHolding = (
  portfolio: PortfolioState,
  { securityId, value, cost = value }: { securityId: Id; value: Units; cost?: Units },
) => {
  const holding = findHolding(portfolio, securityId)
  if (holding) {
    holding.value += value
    holding.cost += cost
  } else portfolio.holdings.push({ securityId, target: null, value, cost })
}

/** Lowers ETFs by value. Says what it took, so that it can be put back. */
export const sellHoldings = (
  portfolio: PortfolioState,
  lines: { securityId: Id; value: Units }[],
): SoldHolding[] =>
  lines.flatMap(({ securityId, value }) => {
    const holding = findHolding(portfolio, securityId)
    if (!holding || value === 0) return []
    const cost = mulDiv(holding.cost, value, holding.value)
    holding.value -= value
    holding.cost -= cost
    return [{ securityId, value, cost }]
  })

/** An ETF that was taken out goes once it is sold. One that never had a target weight stays. */
export const dropSold = (portfolio: PortfolioState) => {
  portfolio.holdings = portfolio.holdings.filter(({ target, value }) => target !== 0 || value > 0)
}

/** Replaces the target weights. An ETF left out stays until it is sold. */
export const setTargets = (portfolio: PortfolioState, targets: { securityId: Id; target: Units }[]) => {
  const wanted = targets.map(
    ({ securityId, target }): HoldingState => ({
      ...(findHolding(portfolio, securityId) ?? { securityId, value: 0, cost: 0 }),
      target,
    }),
  )
  const leftOut = portfolio.holdings
    .filter((holding) => !targets.some(({ securityId }) => securityId === holding.securityId))
    .map((holding) => ({ ...holding, target: 0 }))
  portfolio.holdings = [...wanted, ...leftOut]
  dropSold(portfolio)
}
