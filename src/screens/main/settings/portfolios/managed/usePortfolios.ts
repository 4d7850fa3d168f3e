/*
 * Gives the list screen its managed portfolios, sorted, along with a press handler and the refresh
 * state.
 */
import { useAppSelector, usePortfolioIO, useRefreshFetch } from '@/hooks'
import { navigate } from '@/services'
import { getManagedPortfolios, getSortedPortfolioList } from '@/store'

export const usePortfolios = () => {
  const managed = useAppSelector(getManagedPortfolios)
  const { fetchPortfoliosIO, fetchPresetsIO } = usePortfolioIO()
  const refresh = useRefreshFetch(async (how) => {
    // The presets are asked for only after the portfolios' load has ended, so the two never run
    // side by side here.
    await fetchPortfoliosIO(how)
    await fetchPresetsIO(how)
  }, 'managed-portfolios')
  return {
    portfolios: getSortedPortfolioList(managed),
    handlePortfolioPress: (portfolioId: number) =>
      navigate('Entities', 'PortfolioSettingsScreen', { portfolioId }),
    ...refresh,
  }
}
