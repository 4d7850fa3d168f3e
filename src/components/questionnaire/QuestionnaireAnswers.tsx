import { StyleSheet, View } from 'react-native'
import type { ClientAnswer } from '@/api'
import { useAppSelector } from '@/hooks'
import { getQuestionnaire } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import { InfoField } from '../info/InfoField'
import { getDetailedAnswers } from './getDetailedAnswers'

interface QuestionnaireAnswersProps {
  title: string
  portfolioId: number
  answers: ClientAnswer[]
}

const { grid } = Metrics

const styles = StyleSheet.create({ list: { gap: grid * 5 }, title: { marginBottom: grid * 3 } })

/** The questions of a portfolio's questionnaire, each with its answer. */
export const QuestionnaireAnswers = ({ title, portfolioId, answers }: QuestionnaireAnswersProps) => {
  const questions = useAppSelector((state) => getQuestionnaire(state, portfolioId))
  return (
    <View style={styles.list}>
      <Heading style={styles.title}>{title}</Heading>
      {getDetailedAnswers(questions, answers).map((line) => (
        <InfoField key={line.question_id} label={line.question}>
          {line.answers.join(', ')}
        </InfoField>
      ))}
    </View>
  )
}
