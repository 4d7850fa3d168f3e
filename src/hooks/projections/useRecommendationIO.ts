import type { IOResult } from '@/api'
import { PortfolioApi } from '@/api'
import { isNew, PortfolioActions } from '@/store'
import { loadForPress } from '../io/loadForPress'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { defaultTerm } from './plan'

export const useRecommendationIO = () => {
  const { runIO } = useIO()

  const load = async (portfolioId: number, how: Load): Promise<IOResult<number | null>> => {
    const loaded = await runIO(() => PortfolioApi.fetchPortfolio(portfolioId), how)
    if (loaded.error) return { error: loaded.error }

    const record = loaded.result
    return runIO(() => PortfolioApi.recommendedPreset(portfolioId, record.term ?? defaultTerm), {
      ...how,
      pick: ({ preset_recommended }) => preset_recommended ?? null,
      // The record was loaded before the platform wrote the recommendation into it.
      store: (presetId) => {
        const preset = isNew(record) ? presetId : record.preset
        return PortfolioActions.setPortfolio({
          portfolio: { ...record, preset_recommended: presetId, preset },
        })
      },
    })
  }

  /** The preset that suits the answers which the platform holds for the portfolio; null when none does. */
  const fetchRecommendationIO = ({ portfolioId }: { portfolioId: number }) =>
    loadForPress((how) => load(portfolioId, how))

  return { fetchRecommendationIO }
}
