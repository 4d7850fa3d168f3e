import { PortfolioApi } from '@/api'
import type { OfPortfolio, PortfolioHistory } from '@/store'
import { PortfolioActions } from '@/store'
import { callInTurn } from '../io/callInTurn'
import { messageError } from '../io/messageError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

/** What the value charts draw. */
export const usePortfolioHistoryIO = () => {
  const { isIO, runIO } = useIO(messageError)

  const toValueCalls = (portfolioId: number) => ({
    contributions: () => PortfolioApi.getContributionsHistory(portfolioId),
    performance: () => PortfolioApi.getPerformanceHistory(portfolioId),
  })

  const keep = (portfolioId: number, load?: Load) => ({
    ...load,
    store: (history: PortfolioHistory) => PortfolioActions.setHistoryData({ portfolioId, history }),
  })

  /** With the income paid out. */
  const fetchPortfolioDIYHistoryIO = ({ portfolioId }: OfPortfolio, load?: Load) =>
    runIO(
      () =>
        callInTurn<Required<PortfolioHistory>>({
          ...toValueCalls(portfolioId),
          paid: () => PortfolioApi.getPaidHistory(portfolioId),
        }),
      keep(portfolioId, load),
    )

  /** Of a managed or ready-made portfolio. */
  const fetchPortfolioGrowHistoryIO = ({ portfolioId }: OfPortfolio, load?: Load) =>
    runIO(
      () => callInTurn<Omit<PortfolioHistory, 'paid'>>(toValueCalls(portfolioId)),
      keep(portfolioId, load),
    )

  const fetchPresetHistoryIO = ({ presetId }: { presetId: number }, load?: Load) =>
    runIO(() => PortfolioApi.getPresetPerformanceHistory(presetId), {
      ...load,
      store: (history) => PortfolioActions.setPresetHistoryData({ presetId, history }),
    })

  return { isIO, fetchPortfolioDIYHistoryIO, fetchPortfolioGrowHistoryIO, fetchPresetHistoryIO }
}
