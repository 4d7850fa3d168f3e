import { Header } from '@/components'
import { useFlowReport } from '@/hooks'
import { Layout } from '@/ui'

/** There is nothing to ask about, but the screen may be the only one: it keeps its way out. */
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
