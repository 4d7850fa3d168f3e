import type { IOResult } from '@/api'
import { defaultErrorMessage, PortfolioApi } from '@/api'
import { NotificationService, session } from '@/services'
import { isNew, keepPortfolio } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { getTerm } from './plan'

export const useRecommendationIO = () => {
  const { getState } = useAppStore()
  const { runIO } = useIO()

  const load = async (portfolioId: number): Promise<IOResult<number | null>> => {
    const loaded = await runIO(() => PortfolioApi.fetchPortfolio(portfolioId), { showError: false })
    if (loaded.error) return { error: loaded.error }

    const record = loaded.result
    return runIO(() => PortfolioApi.recommendedPreset(portfolioId, getTerm(record)), {
      showError: false,
      pick: ({ preset_recommended }) => preset_recommended ?? null,
      // The record was loaded before the platform wrote the recommendation into it.
      store: (presetId) => {
        const preset = isNew(record) ? presetId : record.preset
        return keepPortfolio({ ...record, preset_recommended: presetId, preset }, getState())
      },
    })
  }

  /** The preset that suits the answers which the platform holds for the portfolio; null when none does. */
  const fetchRecommendationIO = async ({ portfolioId }: { portfolioId: number }) => {
    const isSignedOut = session.watch()
    const answer = await load(portfolioId)
    if (answer.error && !isSignedOut()) NotificationService.showError(defaultErrorMessage)
    return answer
  }

  return { fetchRecommendationIO }
}
