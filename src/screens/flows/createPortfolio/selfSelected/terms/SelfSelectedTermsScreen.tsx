/*
 * Asks the client the suitability questions and takes the acknowledgement of the key investor
 * information. The questions and their options are drawn from shared lists, while the answers,
 * flags and handlers come from useSelfSelectedTermsScreen. Each choice goes up through setAnswer
 * and comes back as the value of its radio group. Confirm hands over to the hook, which marks the
 * acknowledgement as missing, presents NotOfferSheet or presents InvestSheet.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header } from '@/components'
import { CheckboxField, RadioField } from '@/fields'
import type { ScreenProps } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Heading, Layout, UnderlinedLink } from '@/ui'
import { InvestSheet } from '../../../invest/InvestSheet'
import { NotOfferSheet } from './NotOfferSheet'
import { questions, radioValues } from './questions'
import { useSelfSelectedTermsScreen } from './useSelfSelectedTermsScreen'

const { grid, margin } = Metrics

/**
 * flexWrap in acknowledgement lets the document link drop below the checkbox when the two do not
 * fit on one row.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: grid * 6 },
    block: { gap: grid * 2 },
    options: { flexDirection: 'row', gap: grid * 8 },
    acknowledgement: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: grid },
    missing: { color: colors.statusError },
  })

/** A ready-made portfolio is only for a client who can say yes to all of this. */
export const SelfSelectedTermsScreen = ({ route }: ScreenProps<'SelfSelectedTermsScreen'>) => {
  // The flags and handlers stay together in terms. Both refs have to reach a mounted sheet: the
  // hook presents through optional calls, so an unattached ref would make Confirm do nothing,
  // without an error.
  const { answers, notOfferSheetRef, investSheetRef, ...terms } = useSelfSelectedTermsScreen(route.params)
  const { handlePressOnRiskDisclosure } = useBrimvaleLinks()
  const styles = useStyleSheet(styleSheetCreator)
  const { bottom } = useSafeAreaInsets()
  // This is false when nothing is missing, which React Native ignores as a style. Otherwise the
  // error colour goes on both the checkbox label and the link, as the two read as one sentence.
  const missing = terms.isMissingAcknowledge && styles.missing
  // Confirm stays enabled throughout; the press itself brings out what is missing. In a radio
  // group, initialValue is the option's own value and value is the chosen answer: with 'no' held
  // for investmentKnowledge, the option with the testID investmentKnowledge-no is the one whose
  // two values match.
  return (
    <Layout>
      <Header hasBackButton rightPartText="Cancel" onRightPartClick={terms.handleCancel} />
      <Content scrollable style={[styles.page, { paddingBottom: bottom + margin }]}>
        <Heading align="center">Is this the right portfolio for you?</Heading>
        <View style={styles.block}>
          <Typography size={14}>
            Please answer a few important questions, so that we can see that this Morrowfold portfolio fits
            you. The portfolios are pre-built to a standard risk rating. They aim solely at growth and are not
            designed to produce an income.
          </Typography>
          <Typography size={14}>
            The choice is yours: you pick the risk-graded portfolio that fits your goals, and you authorise us
            to trade, manage and rebalance it on your behalf, so that it stays aligned with its pre-set
            objectives.
          </Typography>
        </View>
        {questions.map(({ name, heading, text }) => (
          <View key={name} style={styles.block}>
            <Heading size={16}>{heading}</Heading>
            <Typography size={14}>{text}</Typography>
            <View accessibilityRole="radiogroup" accessibilityLabel={heading} style={styles.options}>
              {radioValues.map(({ value, label }) => (
                <RadioField
                  key={value}
                  label={label}
                  initialValue={value}
                  value={answers[name]}
                  onChangeText={(answer) => terms.setAnswer(name, answer)}
                  testID={`${name}-${value}`}
                />
              ))}
            </View>
          </View>
        ))}
        <View style={styles.acknowledgement}>
          <CheckboxField
            label="I’ve read"
            value={terms.acknowledged}
            onValueChange={terms.handlePressAcknowledge}
            labelStyle={missing}
          />
          <UnderlinedLink onPress={terms.handlePressDocument} style={missing}>
            Key investor information
          </UnderlinedLink>
        </View>
        <View style={styles.block}>
          <Button title="Confirm" block onPress={terms.handlePressConfirm} />
          <Typography size={14} align="center">
            With investment, your capital is at{' '}
            <UnderlinedLink onPress={handlePressOnRiskDisclosure}>risk</UnderlinedLink>.
          </Typography>
        </View>
      </Content>
      <NotOfferSheet ref={notOfferSheetRef} />
      <InvestSheet ref={investSheetRef} manageType="SELF_SELECTED" />
    </Layout>
  )
}
