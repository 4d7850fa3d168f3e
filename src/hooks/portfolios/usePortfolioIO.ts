import type { ApiResponse, Portfolio, PortfolioChanges, PortfolioType } from '@/api'
import { getResponseError, PortfolioApi } from '@/api'
import { NotificationService } from '@/services'
import { getPortfoliosRevision, PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { withPastPerformance } from './pastPerformance'

interface NewPortfolio {
  portfolioType: PortfolioType
  /** Of a ready-made portfolio, as the next one. */
  preset?: number
  agreedWithSelfSelectedTerms?: boolean
}

/** The platform says under the field why AutoInvest can't be switched on. */
const showAutoInvestError = ({ data }: ApiResponse<unknown>) => {
  const [message] = (data as { is_autoinvest_enabled?: string[] } | undefined)?.is_autoinvest_enabled ?? []
  if (message) NotificationService.showError(message)
}

export const usePortfolioIO = () => {
  const { isIO, runIO } = useIO(messageError)
  const appStore = useAppStore()

  const fetchPortfoliosIO = ({ showError }: Load = {}) => {
    const askedIn = getPortfoliosRevision(appStore.getState())
    return runIO(PortfolioApi.fetchPortfolios, {
      showError,
      store: (portfolios) => PortfolioActions.setPortfolios({ portfolios, askedIn }),
    })
  }

  const fetchPresetsIO = () =>
    runIO(PortfolioApi.fetchPresets, {
      pick: withPastPerformance,
      store: (presets) => PortfolioActions.setPresets({ presets }),
    })

  const createPortfolioIO = ({ portfolioType, preset, agreedWithSelfSelectedTerms }: NewPortfolio) =>
    runIO(() => PortfolioApi.create(portfolioType, preset, agreedWithSelfSelectedTerms), {
      thenReload: fetchPortfoliosIO,
    })

  const updatePortfolioIO = ({ portfolioId, data }: { portfolioId: number; data: PortfolioChanges }) => {
    const askedIn = getPortfoliosRevision(appStore.getState())
    return runIO(() => PortfolioApi.update(portfolioId, data), {
      store: (portfolio) => PortfolioActions.setPortfolio({ portfolio, askedIn }),
      onFailure: showAutoInvestError,
    })
  }

  /** Without an answer the list tells whether the portfolio is gone. */
  const deletePortfolioIO = ({ portfolioId }: { portfolioId: number }) =>
    runIO(() => PortfolioApi.deletePortfolio(portfolioId), {
      store: () => PortfolioActions.removePortfolio({ portfolioId }),
      thenReload: fetchPortfoliosIO,
      getError: (response) => ({ code: getResponseError(response), meta: { operation: 'delete' } }),
      lookAgain: async ({ status }) => {
        if (status !== undefined) return undefined
        const { result: portfolios } = await fetchPortfoliosIO()
        return portfolios && !has(portfolios, portfolioId) ? {} : undefined
      },
    })

  return {
    isIO,
    fetchPortfoliosIO,
    fetchPresetsIO,
    createPortfolioIO,
    updatePortfolioIO,
    deletePortfolioIO,
  }
}

const has = (portfolios: Portfolio[], portfolioId: number) => portfolios.some(({ id }) => id === portfolioId)
