/*
 * Draws the savings plan as one line, with text and state from useSavingsPlanCard. A running plan
 * gets a success icon and the default colour, an unfinished one a steps icon and a primary colour.
 */
import { useTheme } from '@/theme'
import { Icon } from '@/ui'
import { InfoLine } from './InfoLine'
import { useSavingsPlanCard } from './useSavingsPlanCard'

export const SavingsPlanCard = ({ portfolioId }: { portfolioId: number }) => {
  const { primary, primarySurface25, contentOnBackgroundPrimary } = useTheme().theme.colors
  const { hasSavingsPlan, text } = useSavingsPlanCard(portfolioId)
  // With neither a plan nor one to finish there is no text.
  if (!text) return null
  return (
    <InfoLine
      text={text}
      color={hasSavingsPlan ? undefined : contentOnBackgroundPrimary}
      borderColor={primarySurface25}
      icon={
        hasSavingsPlan ? (
          <Icon size={16} source="successPrimary" />
        ) : (
          <Icon size={16} source="steps" tintColor={primary} />
        )
      }
    />
  )
}
