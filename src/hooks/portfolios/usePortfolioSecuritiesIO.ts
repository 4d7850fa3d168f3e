import type { PortfolioSecurity } from '@/api'
import { PortfolioApi } from '@/api'
import { compare, isZero } from '@/services'
import type { OfPortfolio } from '@/store'
import {
  fetchPortfolioIO,
  getAnalyticsKey,
  getETFPortfolios,
  getPortfolio,
  loadPortfolioSecurities,
  NetworkActions,
  PortfolioActions,
} from '@/store'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

type Target = Pick<PortfolioSecurity, 'security_id' | 'target_weight'>

const withTarget = (securities: Target[]) => securities.filter((security) => !isZero(security.target_weight))

/**
 * Whether the holdings have these target weights. ETFs with a target of 0 are ignored: they may be gone, or listed
 * because some are still held.
 */
const hasTargets = (holdings: PortfolioSecurity[], targets: Target[]) => {
  const wanted = withTarget(targets)
  const held = withTarget(holdings)
  return (
    wanted.length === held.length &&
    wanted.every(({ security_id, target_weight }) =>
      held.some((each) => each.security_id === security_id && !compare(each.target_weight, target_weight)),
    )
  )
}

/** The ETFs that portfolios hold, and their target weights. */
export const usePortfolioSecuritiesIO = () => {
  const { isIO, runIO, runLoad } = useIO(messageError)
  const appStore = useAppStore()

  const fetchPortfolioSecuritiesIO = ({ portfolioId }: OfPortfolio, load?: Load) =>
    runLoad(loadPortfolioSecurities, { portfolioId }, load)

  /** Fails in silence, and keeps what arrives. */
  const fetchPortfoliosSecuritiesIO = async () => {
    const answers = await Promise.all(
      getETFPortfolios(appStore.getState()).map(async ({ id: portfolioId }) => {
        const { result: securities } = await fetchPortfolioSecuritiesIO({ portfolioId }, { showError: false })
        return securities ? [{ portfolioId, securities }] : []
      }),
    )
    return { result: answers.flat() }
  }

  /**
   * Saves the target weights of the whole portfolio. An error means that they aren't saved, or that nobody can
   * tell: saving them again does no harm.
   */
  const setPortfolioSecuritiesIO = ({ portfolioId, securities }: OfPortfolio & { securities: Target[] }) => {
    const saved = [
      PortfolioActions.saveTargetWeights({ portfolioId, targets: securities }),
      // The analytics compare what is held with the targets.
      NetworkActions.setIOBatchOutdated({ key: getAnalyticsKey(portfolioId) }),
    ]

    return runIO(() => PortfolioApi.setPortfolioSecurities(portfolioId, securities), {
      pick: () => true,
      store: () => saved,
      thenReload: async () => {
        await Promise.all([
          fetchPortfolioSecuritiesIO({ portfolioId }),
          appStore.dispatch(fetchPortfolioIO({ portfolioId })),
        ])
        // A record that is older than the answer would hold up all orders until these weights are saved again.
        if (getPortfolio(appStore.getState(), portfolioId)?.weights_setup_needed)
          for (const action of saved) appStore.dispatch(action)
      },
      lookAgain: async () => {
        const { result: holdings } = await fetchPortfolioSecuritiesIO({ portfolioId }, { showError: false })
        if (!holdings || !hasTargets(holdings, securities)) return undefined
        // The holdings may have had the same weights before. Only the record tells whether these have been confirmed.
        const { result: portfolio } = await appStore.dispatch(fetchPortfolioIO({ portfolioId }))
        if (!portfolio || portfolio.weights_setup_needed) return undefined
        for (const action of saved) appStore.dispatch(action)
        return true
      },
    })
  }

  const fetchPortfolioSecurityDividendsIO = (
    { portfolioId, securityId }: OfPortfolio & { securityId: number },
    load?: Load,
  ) =>
    runIO(() => PortfolioApi.getPortfolioSecurityDividends(portfolioId, securityId), {
      ...load,
      store: (dividends) =>
        PortfolioActions.setPortfolioSecurityDividends({ portfolioId, securityId, dividends }),
    })

  return {
    isIO,
    fetchPortfolioSecuritiesIO,
    fetchPortfoliosSecuritiesIO,
    setPortfolioSecuritiesIO,
    fetchPortfolioSecurityDividendsIO,
  }
}
