import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolioLabel, getPortfolioTitle, getPortfolioTypeTile } from '@/store'
import { ChoiceCard } from './ChoiceCard'
import type { Destination } from './useChoice'
import { useEditPortfolio } from './useEditPortfolio'

type PortfolioCardProps = Destination & { portfolio: Portfolio; disabled?: boolean }

export const PortfolioCard = ({ portfolio, disabled = false, choice, onClose }: PortfolioCardProps) => {
  const client = useAppSelector(getClient)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  const { handleAddToPortfolio } = useEditPortfolio({ portfolioId: portfolio.id, choice, onClose })
  return (
    <ChoiceCard
      testID={`add-to-portfolio-${portfolio.id}`}
      title={title}
      subtitle={`${getPortfolioLabel(portfolio, client)}, ${getPortfolioTypeTile(portfolio, client)}`}
      isBusy={choice.isBusy}
      onPress={disabled ? undefined : handleAddToPortfolio}
    />
  )
}
