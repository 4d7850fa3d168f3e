/*
 * Shows an existing portfolio as a destination, with its title and kind read from the store. A
 * press goes through `useEditPortfolio`, which checks that the portfolio can be changed before it
 * adds the ETF.
 */
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { describePortfolioKind, getClient, getPortfolioTitle } from '@/store'
import { ChoiceCard } from './ChoiceCard'
import type { Destination } from './useChoice'
import { useEditPortfolio } from './useEditPortfolio'

/**
 * `disabled` withholds the press handler, so `ChoiceCard` draws a plain box instead of a greyed
 * card.
 */
type PortfolioCardProps = Destination & { portfolio: Portfolio; disabled?: boolean }

export const PortfolioCard = ({ portfolio, disabled = false, choice, onClose }: PortfolioCardProps) => {
  const client = useAppSelector(getClient)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  const { handleAddToPortfolio } = useEditPortfolio({ portfolioId: portfolio.id, choice, onClose })
  return (
    <ChoiceCard
      testID={`add-to-portfolio-${portfolio.id}`}
      title={title}
      subtitle={describePortfolioKind(portfolio, client)}
      isBusy={choice.isBusy}
      onPress={disabled ? undefined : handleAddToPortfolio}
    />
  )
}
