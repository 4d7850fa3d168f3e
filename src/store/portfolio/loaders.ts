import { PortfolioApi } from '@/api'
import { createLoader } from '../loader'
import { withPastPerformance } from './pastPerformance'
import { PortfolioActions } from './slice'

/** What most calls about one portfolio are given. */
export interface OfPortfolio {
  portfolioId: number
}

export const loadPortfolios = createLoader(() => ({
  call: PortfolioApi.fetchPortfolios,
  store: (portfolios) => PortfolioActions.setPortfolios({ portfolios }),
}))

/** One portfolio, after something that changed its figures. */
export const fetchPortfolioIO = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.fetchPortfolio(portfolioId),
  store: (portfolio) => PortfolioActions.setPortfolio({ portfolio }),
}))

export const loadPresets = createLoader(() => ({
  call: PortfolioApi.fetchPresets,
  pick: withPastPerformance,
  store: (presets) => PortfolioActions.setPresets({ presets }),
}))

/** What a portfolio holds. */
export const loadPortfolioSecurities = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.fetchSecurities(portfolioId),
  store: (securities) => PortfolioActions.setPortfoliosSecurities([{ portfolioId, securities }]),
}))

/** The savings plans that were set up with a portfolio. */
export const loadQuickStarts = createLoader(() => ({
  call: PortfolioApi.fetchQuickStarts,
  store: (quickstarts) => PortfolioActions.setQuickStarts({ quickstarts }),
}))

export const loadPortfolioISATransfers = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.fetchPortfolioISATransferProgress(portfolioId),
  store: (progress) => PortfolioActions.setPortfolioISATransferProgress({ portfolioId, progress }),
}))

export const loadActiveSIPPTransfers = createLoader(() => ({
  call: PortfolioApi.fetchActiveSIPPTransfers,
  store: (activeTransfers) => PortfolioActions.setActiveSIPPTransfers({ activeTransfers }),
}))

/** How far the opening of a portfolio has come. */
export const loadOnboardingProgress = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.fetchOnboardingProgress(portfolioId),
  store: (onboarding) => PortfolioActions.setPortfolioOnboardingProgress({ portfolioId, onboarding }),
}))
