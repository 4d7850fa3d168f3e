/*
 * Asks the client to agree again to whichever of two legal documents has changed. The flags from
 * useAgreements decide which links the sentence shows and what the checkbox names, while
 * useBrimvaleLinks opens the documents. Ticking the box enables “Continue”, whose press hands over
 * to handleConfirm. Nothing here closes the screen: LockLayer shows it for as long as the lock
 * reports that an agreement is needed.
 */
import { StyleSheet } from 'react-native'
import { CheckboxField } from '@/fields'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink } from '@/ui'
import { useAgreements } from './useAgreements'

const { grid, margin } = Metrics

const terms = 'terms and conditions'
const riskDisclosure = 'risk disclosure statement'

const styles = StyleSheet.create({
  content: { paddingHorizontal: margin, paddingTop: grid * 8 },
  title: { marginBottom: grid * 8 },
  checkbox: { marginTop: grid * 8 },
})

/** Documents have changed since the client agreed to them. */
export const AgreementsModal = () => {
  const { handlePressOnTerms, handlePressOnRiskDisclosure } = useBrimvaleLinks()
  const { changedTermsVersion, changedRiskDisclosureVersion, agreements, setAgreements, handleConfirm } =
    useAgreements()
  // An unchanged document leaves its falsy flag in this list, and the checkbox label filters it
  // out before joining. With both changed the label ends in “terms and conditions and risk
  // disclosure statement”, with one changed it names that one alone.
  const changed = [changedTermsVersion && terms, changedRiskDisclosureVersion && riskDisclosure]
  return (
    <Layout safeTop>
      <Content scrollable style={styles.content}>
        <Heading align="center" style={styles.title}>
          Please review the following changes
        </Heading>
        <Typography size={14}>
          We’ve made some changes to our{' '}
          {changedTermsVersion && <TextLink onPress={handlePressOnTerms}>{terms}</TextLink>}
          {changedTermsVersion && changedRiskDisclosureVersion && ' and '}
          {changedRiskDisclosureVersion && (
            <TextLink onPress={handlePressOnRiskDisclosure}>{riskDisclosure}</TextLink>
          )}
          . To review them, please follow the link.
        </Typography>
        <CheckboxField
          label={`I have read and agree with ${changed.filter(Boolean).join(' and ')}`}
          value={agreements}
          onValueChange={setAgreements}
          style={styles.checkbox}
        />
      </Content>
      <Footer type="paper">
        <Button title="Continue" block disabled={!agreements} onPress={handleConfirm} />
      </Footer>
    </Layout>
  )
}
