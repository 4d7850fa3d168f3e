import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Typography } from '@/theme'
import { Button, Checkbox, Content, Footer } from '@/ui'
import { AnswerCard } from './AnswerCard'
import { pageStyles } from './pageStyles'
import type { QuestionProps } from './QuestionProps'
import { QuestionTitleContainer } from './QuestionTitleContainer'
import { toggleAnswer } from './toggleAnswer'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
})

export const MultiVariantQuestion = ({ question, held, onAnswer }: QuestionProps) => {
  const [ticked, setTicked] = useState(held?.answer_ids ?? [])
  return (
    <>
      <Content scrollable hasTransparentFooter style={pageStyles.page}>
        <QuestionTitleContainer title={question.title} description={question.description} />
        <Typography size={14} align="center">
          Tick all that apply
        </Typography>
        {question.answers.map(({ id, title }) => (
          <AnswerCard
            key={id}
            kind="checkbox"
            isChosen={ticked.includes(id)}
            onPress={() => setTicked((before) => toggleAnswer(question, before, id))}
            style={styles.row}
          >
            <Checkbox checked={ticked.includes(id)} />
            <Typography style={styles.title}>{title}</Typography>
          </AnswerCard>
        ))}
      </Content>
      <Footer type="transparent" hasFade>
        <Button
          title="Continue"
          block
          disabled={ticked.length === 0}
          onPress={() => onAnswer({ answer_ids: ticked, value: null })}
        />
      </Footer>
    </>
  )
}
