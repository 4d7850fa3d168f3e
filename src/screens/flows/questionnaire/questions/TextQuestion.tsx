import { StyleSheet, View } from 'react-native'
import { ageCode } from '@/hooks'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { AgeField, AmountField, useFiguresForm } from './fields'
import { pageStyles } from './pageStyles'
import type { QuestionProps } from './QuestionProps'
import { QuestionTitleContainer } from './QuestionTitleContainer'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ banner: { padding: Metrics.grid * 3, backgroundColor: colors.secondarySurface25 } })

/** Asks for whole pounds, or for the age. */
export const TextQuestion = ({ question, held, onAnswer }: QuestionProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { control, handleSubmit } = useFiguresForm(String(held?.value ?? ''))
  const isAge = question.code === ageCode
  const Field = isAge ? AgeField : AmountField
  const handleContinue = () =>
    handleSubmit(({ age, amount }) => onAnswer({ answer_ids: [], value: isAge ? age : amount }))()
  return (
    <Layout keyboard>
      <Content scrollable>
        <View style={styles.banner}>
          <Typography align="center" weight="semibold">
            Our fee is only 0.25% a year
          </Typography>
        </View>
        <View style={pageStyles.page}>
          <QuestionTitleContainer title={question.title} description={question.description} />
          <Field control={control} label={question.title} />
        </View>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
