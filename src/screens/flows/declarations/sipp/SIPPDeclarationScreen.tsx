/*
 * Takes the client through the pension declaration in two pages on a single screen. The step index
 * from the hook decides which sections are shown and which tick, setter and action the footer
 * gets. The first page only leads on to the second; the second one sends the declaration. Cancel
 * in the header works the same on both.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Content, Heading, Layout } from '@/ui'
import { SigningFooter } from '../SigningFooter'
import { ContributionSection } from './ContributionSection'
import { FinancialAdviceSection } from './FinancialAdviceSection'
import { GeneralSection } from './GeneralSection'
import { InformationSection } from './InformationSection'
import { RiskSection } from './RiskSection'
import { useSIPPDeclarationScreen } from './useSIPPDeclarationScreen'

const { grid, margin } = Metrics

/**
 * Sections bring no outer space of their own, so the margin is passed to each of them from here.
 */
const styles = StyleSheet.create({
  page: { padding: margin, paddingBottom: grid * 6 },
  title: { marginBottom: grid * 3 },
  section: { marginTop: grid * 8 },
})

export const SIPPDeclarationScreen = () => {
  const {
    scrollRef,
    currentStepIndex,
    generalDeclaration,
    setGeneralDeclaration,
    riskDeclaration,
    setRiskDeclaration,
    fetching,
    handleContinue,
    handleSendDeclaration,
    handleCancel,
  } = useSIPPDeclarationScreen()
  // Everything that differs between the pages hangs on this flag. Index 0 pairs the general tick
  // with handleContinue, and index 1 pairs the risk tick with handleSendDeclaration, so agreeing
  // to the first page doesn't enable the button of the second.
  const isFirstPage = currentStepIndex === 0
  return (
    <Layout>
      <Header title="Personal Pension" rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content ref={scrollRef} scrollable style={styles.page}>
        <Heading style={styles.title}>Pension Plan Declarations</Heading>
        <Typography>
          We will email you the Personal Pension declaration, please check it over to make sure that all the
          details are correct.
        </Typography>
        {isFirstPage ? (
          <>
            <GeneralSection style={styles.section} />
            <InformationSection style={styles.section} />
          </>
        ) : (
          <>
            <FinancialAdviceSection style={styles.section} />
            <RiskSection style={styles.section} />
            <ContributionSection style={styles.section} />
          </>
        )}
      </Content>
      <SigningFooter
        // Each page has a tick of its own.
        key={currentStepIndex}
        label="I confirm personal details are correct and acceptance of Brimvale General SIPP & Information Declarations"
        isAgreed={isFirstPage ? generalDeclaration : riskDeclaration}
        isBusy={fetching}
        onAgree={isFirstPage ? setGeneralDeclaration : setRiskDeclaration}
        onContinue={isFirstPage ? handleContinue : handleSendDeclaration}
      />
    </Layout>
  )
}
