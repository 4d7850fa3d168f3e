import type { ApiResponse, IOResult, Portfolio, PortfolioChanges } from '@/api'
import { getResponseError, PortfolioApi } from '@/api'
import { NotificationService } from '@/services'
import {
  fetchPortfolioIO,
  isNew,
  keepPortfolio,
  loadPortfolios,
  loadPresets,
  PortfolioActions,
} from '@/store'
import type { Change } from '../io/changeNote'
import { takeChangeTurn } from '../io/changeTurns'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import type { PortfolioKind } from './findNewPortfolio'
import { findNewPortfolio } from './findNewPortfolio'

type NewPortfolio = PortfolioKind & { agreedWithSelfSelectedTerms?: boolean }

export interface PortfolioUpdate {
  portfolioId: number
  data: PortfolioChanges
  /** Tells by the portfolio's record whether the change was made. With it, the record is loaded after a lost answer. */
  isMade?: (portfolio: Portfolio) => boolean
  showError?: boolean
}

/** Shows why AutoInvest can't be switched on. The platform gives the reason under the name of the field. */
const showAutoInvestError = ({ data }: ApiResponse<unknown>) => {
  const [message] = (data as { is_autoinvest_enabled?: string[] } | undefined)?.is_autoinvest_enabled ?? []
  if (message) NotificationService.showError(message)
}

export const usePortfolioIO = () => {
  const { isIO, runIO, runLoad, runOnceIO, settleIO } = useIO(messageError)
  const appStore = useAppStore()

  const keep = (portfolio: Portfolio) => keepPortfolio(portfolio, appStore.getState())

  const fetchPortfoliosIO = (load?: Load) => runLoad(loadPortfolios, undefined, load)

  const fetchPresetsIO = (load?: Load) => runLoad(loadPresets, undefined, load)

  /** Without an answer the list tells whether the portfolio is there. */
  const createPortfolioIO = ({ portfolioType, preset, agreedWithSelfSelectedTerms }: NewPortfolio) =>
    runOnceIO(() => PortfolioApi.create(portfolioType, preset, agreedWithSelfSelectedTerms), {
      kind: 'portfolio-creation',
      asked: { portfolioType, preset },
      earlier: 'isAmended',
      look: async ({ asked }) => {
        const { result: portfolios, error } = await fetchPortfoliosIO({ showError: false })
        return error ? { error } : { result: findNewPortfolio(portfolios, asked) }
      },
      // The list isn't loaded: it may not have the new record yet, with which the journey goes on.
      store: keep,
    })

  const updatePortfolioIO = ({ portfolioId, data, isMade, showError }: PortfolioUpdate) =>
    runIO(() => PortfolioApi.update(portfolioId, data), {
      showError,
      store: keep,
      onFailure: showAutoInvestError,
      lookAgain: async () => {
        if (!isMade) return undefined
        const { result: portfolio } = await appStore.dispatch(fetchPortfolioIO({ portfolioId }))
        return portfolio && isMade(portfolio) ? portfolio : undefined
      },
    })

  const completion: Change<{ portfolioId: number }, Portfolio> = {
    kind: 'portfolio-completion',
    look: async ({ asked }) => {
      const { result: portfolios, error } = await fetchPortfoliosIO({ showError: false })
      return error
        ? { error }
        : { result: portfolios.find((each) => each.id === asked.portfolioId && !isNew(each)) }
    },
  }

  /**
   * Completes a new portfolio. Sending this twice does no harm. The note is for `settleCompletionIO`, so that a
   * client who tries again doesn't get a second portfolio.
   */
  const completePortfolioIO = ({ portfolioId }: { portfolioId: number }) =>
    runOnceIO(() => PortfolioApi.update(portfolioId, { completed: true }), {
      ...completion,
      asked: { portfolioId },
      earlier: 'isSettled',
      store: keep,
    })

  /** The result is the portfolio whose completion seemed to fail, if it has been completed after all. */
  const settleCompletionIO = () => settleIO(completion, { isRetry: true })

  /** Without a clear answer the list tells whether the portfolio is gone. */
  const sendDeletion = (portfolioId: number) =>
    runIO(() => PortfolioApi.deletePortfolio(portfolioId), {
      store: () => PortfolioActions.removePortfolio({ portfolioId }),
      thenReload: fetchPortfoliosIO,
      getError: (response) => ({ code: getResponseError(response), meta: { operation: 'delete' } }),
      lookAgain: async () => {
        const { result: portfolios } = await fetchPortfoliosIO()
        return portfolios && !has(portfolios, portfolioId) ? {} : undefined
      },
    })

  /** Asked for again meanwhile, it ends as the first one does. */
  const deletePortfolioIO = ({ portfolioId }: { portfolioId: number }) =>
    takeChangeTurn<IOResult<unknown>>(
      { kind: 'portfolio-deletion', subject: portfolioId },
      async (waitedFor) => waitedFor ?? sendDeletion(portfolioId),
    )

  return {
    isIO,
    fetchPortfoliosIO,
    fetchPresetsIO,
    createPortfolioIO,
    updatePortfolioIO,
    completePortfolioIO,
    settleCompletionIO,
    deletePortfolioIO,
  }
}

const has = (portfolios: Portfolio[], portfolioId: number) => portfolios.some(({ id }) => id === portfolioId)
