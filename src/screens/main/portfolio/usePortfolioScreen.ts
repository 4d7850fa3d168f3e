import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAppSelector } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { navigate, trackPortfolio } from '@/services'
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
    if (isFocused && portfolio) trackPortfolio('portfolio_page_visit', portfolio)
  }, [isFocused, portfolio])

  return { portfolio, handleBack: openDashboard }
}
