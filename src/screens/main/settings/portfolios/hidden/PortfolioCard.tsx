import { isHidden } from '@/store'
import { Toggle } from '@/ui'
import { FlatPortfolioCard } from '../../FlatPortfolioCard'
import { usePortfolioCard } from './usePortfolioCard'

/** A portfolio with a switch, which is on while the dashboard shows it. */
export const PortfolioCard = ({ portfolioId }: { portfolioId: number }) => {
  const { portfolio, portfolioTitle, handleVisibilityToggle } = usePortfolioCard(portfolioId)
  if (!portfolio) return null
  return (
    <FlatPortfolioCard portfolio={portfolio}>
      <Toggle
        accessibilityLabel={`Show ${portfolioTitle}`}
        toggled={!isHidden(portfolio)}
        onToggle={handleVisibilityToggle}
      />
    </FlatPortfolioCard>
  )
}
