/*
 * Lists the hidden portfolios as cards. A card gets only the id and reads the portfolio from the
 * store itself, so its switch follows later changes.
 */
import { SettingsPage } from '../../SettingsPage'
import { WrapperGroups } from '../../WrapperGroups'
import { PortfolioCard } from './PortfolioCard'
import { useHiddenPortfoliosScreen } from './useHiddenPortfoliosScreen'

export const HiddenPortfoliosScreen = () => {
  const { portfolios } = useHiddenPortfoliosScreen()
  return (
    <SettingsPage>
      <WrapperGroups
        items={portfolios}
        renderItem={({ id }) => <PortfolioCard key={id} portfolioId={id} />}
      />
    </SettingsPage>
  )
}
