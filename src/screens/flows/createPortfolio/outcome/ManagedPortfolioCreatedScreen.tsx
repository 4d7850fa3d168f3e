/*
 * Shows the success of a managed portfolio once `usePortfolioCreated` has completed it; the
 * outcome stays hidden until then, because `CompletionPage` renders its children only when the
 * status is `done`.
 */
import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { CompletionPage } from './CompletionPage'
import { usePortfolioCreated } from './usePortfolioCreated'

/** The client has accepted the plan. */
export const ManagedPortfolioCreatedScreen = ({ route }: ScreenProps<'ManagedPortfolioCreatedScreen'>) => {
  const completion = usePortfolioCreated(route.params.portfolioId)
  return (
    <CompletionPage {...completion}>
      <Outcome
        icon="success"
        title="Your portfolio has been created"
        text="Click continue to confirm and add cash"
      />
    </CompletionPage>
  )
}
