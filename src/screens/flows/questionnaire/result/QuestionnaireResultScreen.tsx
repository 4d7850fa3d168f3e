import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { Changed, Incorrect, NotChanged } from './bodies'
import { useQuestionnaireResult } from './useQuestionnaireResult'

/** Compares the preset that the new answers lead to with the portfolio's own, and saves the answers. */
export const QuestionnaireResultScreen = ({ route }: ScreenProps<'QuestionnaireResultScreen'>) => {
  const { portfolioId, presetRecommendedId: recommended } = route.params
  const {
    isIO,
    currentPresetId,
    handleContinue,
    handleCancel,
    handleSupportLink,
    handleRetakeQuestionnaire,
  } = useQuestionnaireResult({ portfolioId })
  const isSame = Boolean(recommended) && recommended === currentPresetId

  const drawBody = () => {
    if (!recommended) return <Incorrect />
    return isSame ? <NotChanged /> : <Changed from={currentPresetId} to={recommended} />
  }
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={handleCancel} />
      {drawBody()}
      <Footer type="paper">
        {!isSame && (
          <Button
            title="Retake risk questionnaire"
            type="outline"
            block
            onPress={handleRetakeQuestionnaire}
          />
        )}
        {recommended ? (
          <Button title="Continue" block loading={isIO} disabled={isIO} onPress={handleContinue} />
        ) : (
          <Button title="Contact support" block onPress={handleSupportLink} />
        )}
      </Footer>
    </Layout>
  )
}
