import { StyleSheet, View } from 'react-native'
import type { Question } from '@/api'
import { Metrics, Typography, useTheme } from '@/theme'
import { Content, Icon } from '@/ui'
import { AnswerCard } from './AnswerCard'
import { pageStyles } from './pageStyles'
import type { QuestionProps } from './QuestionProps'
import { QuestionTitleContainer } from './QuestionTitleContainer'

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  period: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid * 2 },
})

const toSentence = (goals: string[]) => {
  const text = goals.join(', ')
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
}

const Answer = ({ title, extra_data }: Question['answers'][number]) => {
  const { colors } = useTheme().theme
  const goals = extra_data?.goals ?? []
  const hasGoals = goals.length > 0
  return (
    <>
      <Typography align={hasGoals ? 'left' : 'center'}>{title}</Typography>
      {extra_data?.time_period ? (
        <View style={styles.period}>
          <Icon size={16} source="clock" tintColor={colors.secondary} />
          <Typography size={14}>{extra_data.time_period}</Typography>
        </View>
      ) : null}
      {hasGoals && (
        <View>
          <Typography size={12} style={{ color: colors.contentOnBackgroundMinor }}>
            For example:
          </Typography>
          <Typography size={14}>{toSentence(goals)}</Typography>
        </View>
      )}
    </>
  )
}

/** The tap itself answers. */
export const SingleVariantQuestion = ({ question, held, onAnswer }: QuestionProps) => (
  <Content scrollable style={pageStyles.page}>
    <QuestionTitleContainer title={question.title} description={question.description} />
    {question.answers.map((answer) => (
      <AnswerCard
        key={answer.id}
        kind="radio"
        isChosen={held?.answer_ids.includes(answer.id) ?? false}
        onPress={() => onAnswer({ answer_ids: [answer.id], value: null })}
        style={!answer.extra_data?.goals?.length && styles.centred}
      >
        <Answer {...answer} />
      </AnswerCard>
    ))}
  </Content>
)
