import type { Decimal, QuickStart } from '@/api'
import { PortfolioApi } from '@/api'
import type { QuickStartDraft } from '@/store'
import { fetchPortfolioIO, PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'

interface ForQuickStart<Fields> {
  portfolioId: number
  quickstart: Partial<Fields>
}

export const usePortfolioMoneyIO = () => {
  const { isIO, runIO } = useIO(messageError)
  const dispatch = useAppDispatch()

  /** Only announces a transfer: the figures change when the money arrives. */
  const topupIO = ({ portfolioId, credit }: { portfolioId: number; credit: Decimal }) =>
    runIO(() => PortfolioApi.topup(portfolioId, credit), {
      thenReload: () => dispatch(fetchPortfolioIO({ portfolioId })),
    })

  /** The savings plans that were set up with a portfolio. */
  const fetchQuickStartsIO = () =>
    runIO(PortfolioApi.fetchQuickStarts, {
      store: (quickstarts) => PortfolioActions.setQuickStarts({ quickstarts }),
    })

  const keepQuickStart = (portfolioId: number) => ({
    store: (quickStart: QuickStart) => PortfolioActions.setPortfolioQuickStart({ portfolioId, quickStart }),
  })

  const getPortfolioQuickStartIO = ({ portfolioId }: { portfolioId: number }) =>
    runIO(() => PortfolioApi.fetchQuickStart(portfolioId), keepQuickStart(portfolioId))

  /** Takes the place of the one that the portfolio has: sent twice it is still one. */
  const createPortfolioQuickStartIO = ({ portfolioId, quickstart }: ForQuickStart<QuickStartDraft>) =>
    runIO(() => PortfolioApi.createQuickStart(portfolioId, quickstart), keepQuickStart(portfolioId))

  const updatePortfolioQuickStartIO = ({ portfolioId, quickstart }: ForQuickStart<QuickStart>) =>
    runIO(() => PortfolioApi.updateQuickStart(portfolioId, quickstart), keepQuickStart(portfolioId))

  return {
    isIO,
    topupIO,
    getPortfolioQuickStartIO,
    createPortfolioQuickStartIO,
    updatePortfolioQuickStartIO,
    fetchQuickStartsIO,
  }
}
