/*
 * Asks the client to confirm the legal documents before going on. The hook keeps the tick and the
 * busy state, and "Continue" stays disabled until the box is ticked. The links open through
 * handlers that the hook passes along; the tick doesn't depend on having opened them.
 */
import { StyleSheet, View } from 'react-native'
import { CheckboxField } from '@/fields'
import { Metrics, Typography } from '@/theme'
import { Heading, TextLink, UnorderedTypography } from '@/ui'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { useAgreements } from './useAgreements'

const { grid } = Metrics

const styles = StyleSheet.create({
  page: { marginTop: grid * 2, gap: grid * 6 },
  documents: { gap: grid * 5 },
})

export const Agreements = (props: StepProps) => {
  const { confirmed, setConfirmed, isBusy, handleContinue, ...links } = useAgreements(props)
  // The title is also the list key below, so no two documents may share one. The paragraph and the
  // checkbox label name documents in their own words, so a change to this list doesn't reach them.
  const documents = [
    { title: 'Terms and Conditions', onPress: links.handlePressOnTerms },
    { title: 'Risk Disclosure Statement', onPress: links.handlePressOnRiskDisclosure },
    { title: 'Portfolios - Key features', onPress: links.handlePressOnPortfoliosKeyFeatures },
  ]
  // The heading is drawn in here, centred, so the page gets no title; with one there would be two
  // headings. While the step is busy the page takes no touches on its content, so the tick can't
  // be changed during the submit.
  return (
    <StepPage canContinue={confirmed} isBusy={isBusy} onContinue={handleContinue}>
      <View style={styles.page}>
        <Heading align="center">Legal and regulatory</Heading>
        <Typography>
          Before deciding to invest you should understand the investment management and custody services we
          provide — and their associated risks — by reading our Terms and Conditions and Risk Disclosure
          Statement.
        </Typography>
        <View style={styles.documents}>
          {documents.map(({ title, onPress }) => (
            <UnorderedTypography key={title}>
              <TextLink size={16} onPress={onPress}>
                {title}
              </TextLink>
            </UnorderedTypography>
          ))}
        </View>
        <CheckboxField
          testID="confirm-checkbox"
          label="I confirm I have accurately represented my personal information, and have read and agree to the above Terms and Conditions and Risk Disclosure Statement"
          value={confirmed}
          onValueChange={setConfirmed}
        />
      </View>
    </StepPage>
  )
}
