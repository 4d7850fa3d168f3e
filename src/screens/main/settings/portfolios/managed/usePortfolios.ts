import { useAppSelector, usePortfolioIO, useRefreshFetch } from '@/hooks'
import { navigate } from '@/services'
import { getManagedPortfolios, getSortedPortfolioList } from '@/store'

export const usePortfolios = () => {
  const managed = useAppSelector(getManagedPortfolios)
  const { fetchPortfoliosIO, fetchPresetsIO } = usePortfolioIO()
  const refresh = useRefreshFetch(async () => {
    await fetchPortfoliosIO()
    await fetchPresetsIO()
  }, 'managed-portfolios')
  return {
    portfolios: getSortedPortfolioList(managed),
    handlePortfolioPress: (portfolioId: number) =>
      navigate('Entities', 'PortfolioSettingsScreen', { portfolioId }),
    ...refresh,
  }
}
