/*
 * Lists the managed portfolios as cards, in the order in which the hook sorts them. A press opens
 * the settings of that portfolio by its id, and pulling the page down loads the list again.
 */
import { SettingsPage } from '../../SettingsPage'
import { WrapperGroups } from '../../WrapperGroups'
import { PortfolioCard } from './PortfolioCard'
import { usePortfolios } from './usePortfolios'

/** The portfolios that follow a risk questionnaire. */
export const PortfoliosScreen = () => {
  const { portfolios, handlePortfolioPress, isRefreshFetching, handleRefresh } = usePortfolios()
  return (
    <SettingsPage isRefreshing={isRefreshFetching} onRefresh={handleRefresh}>
      <WrapperGroups
        items={portfolios}
        renderItem={(portfolio) => (
          <PortfolioCard
            key={portfolio.id}
            portfolio={portfolio}
            onPress={() => handlePortfolioPress(portfolio.id)}
          />
        )}
      />
    </SettingsPage>
  )
}
