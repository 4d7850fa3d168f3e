import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { useTheme } from '@/theme'
import { Icon } from '@/ui'
import { CompletionPage } from '../../createPortfolio/outcome/CompletionPage'
import { usePortfolioCreated } from './usePortfolioCreated'

/** The end of putting a portfolio together. */
export const DIYPortfolioCreatedScreen = ({ route }: ScreenProps<'DIYPortfolioCreatedScreen'>) => {
  const completion = usePortfolioCreated(route.params.portfolioId)
  const { primary } = useTheme().theme.colors
  return (
    <CompletionPage {...completion}>
      <Outcome
        icon={<Icon size={104} source="pieChart" tintColor={primary} />}
        title="You're ready to start investing!"
        text="You've chosen your ETFs and set your portfolio weights. Now just add cash and place your first order — or enable AutoInvest to automate your investing."
      />
    </CompletionPage>
  )
}
