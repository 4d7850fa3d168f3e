/*
 * Draws the first page of the questionnaire, with the amount and sometimes the age, around the
 * form that its hook owns. The new questionnaire puts an introduction above the fields, while the
 * other one puts a short note below them. Both share the fields and the button.
 */
import { Typography } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { AgeField, AmountField } from '../questions/fields'
import { pageStyles } from '../questions/pageStyles'
import { QuestionTitleContainer } from '../questions/QuestionTitleContainer'
import type { InitialQuestionProps } from './useInitialQuestion'
import { useInitialQuestion } from './useInitialQuestion'

/** How much the client wants to invest, and their age unless it is known or asked later. */
export const InitialQuestion = (props: InitialQuestionProps) => {
  // An undefined ageTitle is what hides the age, so the hook alone decides whether it is asked.
  // The titles serve as the fields' labels too, which keeps the heading and the label of a field
  // the same.
  const {
    isNewQuestionnaireEnabled,
    amountTitle,
    ageTitle,
    control,
    rules,
    scrollRef,
    handleGrowth,
    handleContinue,
  } = useInitialQuestion(props)
  // The hook holds the scroll ref and is told whenever the content changes its size, so both must
  // stay on the same Content for it to react to growth by scrolling.
  return (
    <Layout keyboard>
      <Content
        ref={scrollRef}
        scrollable
        keyboard={isNewQuestionnaireEnabled}
        onContentSizeChange={handleGrowth}
        style={pageStyles.page}
      >
        {isNewQuestionnaireEnabled && (
          <>
            <QuestionTitleContainer title="Find your investment portfolio" />
            <Typography size={18} align="center">
              {
                'Fill in our questionnaire commitment\u2011free and we’ll suggest a portfolio built and managed by our investment team to suit your profile.'
              }
            </Typography>
            <Typography size={18} align="center">
              You can always change your answers or amount you’d like to invest before continuing.
            </Typography>
          </>
        )}
        <QuestionTitleContainer title={amountTitle} />
        <AmountField control={control} label={amountTitle} rules={rules} testID="client-payment-amount" />
        {ageTitle !== undefined && (
          <>
            <QuestionTitleContainer title={ageTitle} />
            <AgeField control={control} label={ageTitle} testID="client-age" />
          </>
        )}
        {!isNewQuestionnaireEnabled && (
          <Typography align="center">
            We'll use this to build your portfolio but you can always change the amount before you commit.
          </Typography>
        )}
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
