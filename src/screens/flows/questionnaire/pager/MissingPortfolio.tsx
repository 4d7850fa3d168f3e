import { Header } from '@/components'
import { useFlowReport } from '@/hooks'
import { Layout } from '@/ui'

/** Shown when the portfolio isn't known. It has a "Cancel", because there may be no screen below to go back to. */
export const MissingPortfolio = ({
  screen,
}: {
  screen: 'QuestionnaireScreen' | 'RetakeQuestionnaireScreen'
}) => {
  const report = useFlowReport(screen)
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={() => report('cancel')} />
    </Layout>
  )
}
