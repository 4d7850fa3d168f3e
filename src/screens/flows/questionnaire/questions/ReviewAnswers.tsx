import { StyleSheet } from 'react-native'
import { QuestionnaireAnswers } from '@/components'
import { useAppSelector } from '@/hooks'
import { getCurrentAnswers } from '@/store'
import { Metrics } from '@/theme'
import { Button, Content, Footer } from '@/ui'

interface ReviewAnswersProps {
  portfolioId: number
  onSubmit: () => unknown
  onRetake: () => unknown
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, paddingTop: grid * 6 },
})

export const ReviewAnswers = ({ portfolioId, onSubmit, onRetake }: ReviewAnswersProps) => {
  const answers = useAppSelector(getCurrentAnswers)
  return (
    <>
      <Content scrollable style={styles.page}>
        <QuestionnaireAnswers
          title="Please confirm that all answers are correct"
          portfolioId={portfolioId}
          answers={Object.values(answers)}
        />
      </Content>
      <Footer type="paper">
        <Button title="Retake questionnaire" type="outline" block onPress={onRetake} />
        <Button title="Continue" block onPress={onSubmit} />
      </Footer>
    </>
  )
}
