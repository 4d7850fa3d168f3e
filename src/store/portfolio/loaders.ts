import type { OnboardingState, Portfolio } from '@/api'
import { isAnswer, PortfolioApi } from '@/api'
import { waitForReload } from '@/services'
import { loadClient } from '../client/loaders'
import { isClientCompleted } from '../client/predicates'
import { getClient } from '../client/selectors'
import { createLoader } from '../loader'
import { dashboardKey, getPortfolioKey } from '../network/keys'
import { getIOBatchStatus, getLastFetchedAt } from '../network/selectors'
import { NetworkActions } from '../network/slice'
import type { RootState } from '../types'
import { withPastPerformance } from './pastPerformance'
import { PortfolioActions } from './slice'

/** What most calls about one portfolio are given. */
export interface OfPortfolio {
  portfolioId: number
}

type Figure = 'current_balance' | 'available_securities_value' | 'total_cash' | 'pending_orders_cash'

const priced: Figure[] = ['current_balance', 'available_securities_value']
const cash: Figure[] = ['total_cash', 'pending_orders_cash']

/**
 * Whether the dashboard loads after that portfolio's page has. The page may have sent it, with the prices of then.
 * Were those of now to outdate the page again, the two would go on like that for as long as prices move.
 */
const isFollowed = (state: RootState, portfolioId: number) => {
  const getTime = (key: string) => getLastFetchedAt(state, key) ?? 0
  return (
    Boolean(getIOBatchStatus(state, dashboardKey)?.loading) &&
    getTime(getPortfolioKey(portfolioId)) > getTime(dashboardKey)
  )
}

/** Those of these portfolios whose figures aren't the ones that the store holds. */
const getChangedIds = (portfolios: Portfolio[], state: RootState) => {
  const isOther = (portfolio: Portfolio) => {
    const held = state.portfolio.items.find(({ id }) => id === portfolio.id)
    const figures = isFollowed(state, portfolio.id) ? cash : [...cash, ...priced]
    return held && figures.some((name) => held[name] !== portfolio[name])
  }
  return portfolios.filter(isOther).map(({ id }) => id)
}

export const loadPortfolios = createLoader(() => ({
  call: PortfolioApi.fetchPortfolios,
  store: (portfolios, getState) => [
    NetworkActions.setFiguresOutdated({ portfolioIds: getChangedIds(portfolios, getState()) }),
    PortfolioActions.setPortfolios({ portfolios }),
  ],
}))

/** Keeps a record that the platform has sent, whether as the answer to a load or to a change. */
export const keepPortfolio = (portfolio: Portfolio, state: RootState) => [
  NetworkActions.setFiguresOutdated({ portfolioIds: getChangedIds([portfolio], state) }),
  PortfolioActions.setPortfolio({ portfolio }),
]

/** One portfolio, after something that changed its figures. */
export const fetchPortfolioIO = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.fetchPortfolio(portfolioId),
  store: (portfolio, getState) => keepPortfolio(portfolio, getState()),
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

/** An opening that is over may have no state. */
const toProgress = (answer?: { state?: OnboardingState }) => ({ state: answer?.state || 'COMPLETED' })

/**
 * How far the opening of a portfolio has come. While we check a client, another step than before tells that they may be
 * approved by now. That is looked up first: whoever sees the check ticked off pays in at once. Right after a registration
 * the new step shows as it comes, or the page would ask for that again.
 */
export const loadOnboardingProgress = createLoader(({ portfolioId }: OfPortfolio, getState) => ({
  call: async (dispatch) => {
    const response = await PortfolioApi.fetchOnboardingProgress(portfolioId)
    const state = getState()
    const shown = state.portfolio.onboarding[portfolioId]
    const isOther = shown && isAnswer(response) && toProgress(response.data).state !== shown.state
    const isChecked = isClientCompleted(getClient(state)) && shown?.state !== 'REGISTRATION_NOT_COMPLETED'
    if (isOther && isChecked) await waitForReload(dispatch(loadClient()))
    return response
  },
  pick: (answer) => toProgress(answer),
  store: (onboarding) => PortfolioActions.setPortfolioOnboardingProgress({ portfolioId, onboarding }),
}))

/** What the public link of a portfolio shows. */
export const loadOutline = createLoader(({ portfolioId }: OfPortfolio) => ({
  call: () => PortfolioApi.getPortfolioSharingData(portfolioId),
  store: (outline) => PortfolioActions.setOutline({ portfolioId, outline }),
}))
