/*
 * Offers a new portfolio as a destination, naming the account types that the client's rights
 * allow.
 */
import { useClientRights } from '@/hooks'
import { ChoiceCard } from './ChoiceCard'
import type { Destination } from './useChoice'
import { useCreatePortfolioCard } from './useCreatePortfolioCard'

export const CreatePortfolioCard = ({ choice, onClose }: Destination) => {
  const { handleCreatePortfolio } = useCreatePortfolioCard({ choice, onClose })
  const { isAllowedISA, isAllowedSIPP } = useClientRights()
  // A right that is missing leaves `false`, which the filter drops. With the ISA alone the
  // subtitle reads "You can choose ISA or General Account later"; with neither there is none.
  const accounts = [isAllowedISA && 'ISA', isAllowedSIPP && 'Personal Pension'].filter(Boolean).join(', ')
  return (
    <ChoiceCard
      testID="create-new-portfolio"
      title="Create new portfolio"
      subtitle={accounts ? `You can choose ${accounts} or General Account later` : undefined}
      isBusy={choice.isBusy}
      onPress={handleCreatePortfolio}
    />
  )
}
