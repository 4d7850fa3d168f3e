import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAppSelector } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { AnalyticService, navigate } from '@/services'
import { getPortfolio, isClosed } from '@/store'

const openDashboard = () => navigate('Main', 'DashboardScreen')

export const usePortfolioScreen = ({ portfolioId }: EntitiesRoutes['PortfolioScreen']) => {
  const found = useAppSelector((state) => getPortfolio(state, portfolioId))
  const portfolio = found && !isClosed(found) ? found : undefined
  const isFocused = useIsFocused()

  const hasPage = portfolio !== undefined
  useEffect(() => {
    if (!hasPage) openDashboard()
  }, [hasPage])

  useEffect(() => {
    if (!isFocused || !portfolio) return
    const { manage_type, regulatory_type } = portfolio
    AnalyticService.trackEvent('portfolio_page_visit', { manage_type, regulatory_type })
  }, [isFocused, portfolio])

  return { portfolio, handleBack: openDashboard }
}
