/*
 * Builds the portfolio in a fixed order: obtain it, save the planned payment, give it the single
 * ETF at 100%, name it, complete it. A failure in obtaining, filling or completing ends the run
 * without an id, which `useCreating` reports as `cancel`.
 */
import {
  useAppStore,
  usePlannedPayment,
  usePortfolio,
  usePortfolioCreate,
  usePortfolioSecuritiesIO,
} from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { session, truncate } from '@/services'
import { getPortfolio, getSecurity, isNew } from '@/store'
import { failCreation } from './failCreation'
import { useCreating } from './useCreating'

const longestTitle = 30

/** Makes a whole DIY portfolio of one ETF. After a failed attempt it stays NEW, and the next attempt uses it. */
export const useQuickStartCreating = (given: TunnelsRoutes['QuickStartCreatingScreen']) => {
  const { getState } = useAppStore()
  const { getNewPortfolio, completePortfolio } = usePortfolioCreate()
  const { savePlannedPayment } = usePlannedPayment()
  const { setPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { updatePortfolio } = usePortfolio()

  // The parameters default to `given`, so the call below passes none. A known portfolio is used
  // only while it is NEW; an id that the store doesn't hold falls through to creating one, which
  // needs a `regulatoryType`.
  const obtainPortfolio = ({ portfolioId, regulatoryType } = given) => {
    const known = portfolioId === undefined ? null : getPortfolio(getState(), portfolioId)
    if (known) return isNew(known) ? known : failCreation()
    if (!regulatoryType) return failCreation()
    return getNewPortfolio({ portfolioType: { manageType: 'DIY', regulatoryType } })
  }

  return useCreating('QuickStartCreatingScreen', async () => {
    // Started before the first wait, so the later checks cover the whole run.
    const isSignedOut = session.watch()
    const security = getSecurity(getState(), given.securityId)
    if (!security) return failCreation()
    const portfolio = await obtainPortfolio()
    if (!portfolio) return undefined
    const portfolioId = portfolio.id

    await savePlannedPayment(portfolioId)
    if (isSignedOut()) return undefined
    const securities = [{ security_id: security.id, target_weight: '100' }]
    if ((await setPortfolioSecuritiesIO({ portfolioId, securities })).error) return undefined
    // The portfolio is sound without its name: a toast tells when that fails.
    const title = truncate(security.title, longestTitle)
    await updatePortfolio({ portfolioId, data: { title }, isMade: (held) => held.title === title })
    return !isSignedOut() && (await completePortfolio(portfolio)) ? portfolioId : undefined
  })
}
