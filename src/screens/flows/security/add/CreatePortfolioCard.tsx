import { ChoiceCard } from './ChoiceCard'
import type { Destination } from './useChoice'
import { useCreatePortfolioCard } from './useCreatePortfolioCard'

export const CreatePortfolioCard = ({ choice, onClose }: Destination) => {
  const { handleCreatePortfolio } = useCreatePortfolioCard({ choice, onClose })
  return (
    <ChoiceCard
      testID="create-new-portfolio"
      title="Create new portfolio"
      isBusy={choice.isBusy}
      onPress={handleCreatePortfolio}
    />
  )
}
