import { StyleSheet } from 'react-native'
import { CheckboxField } from '@/fields'
import { useBrimvaleLinks } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { useAgreements } from './useAgreements'

const { grid, margin } = Metrics

const terms = 'terms and conditions'
const riskDisclosure = 'risk disclosure statement'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: margin, paddingTop: grid * 8 },
    title: { marginBottom: grid * 8 },
    link: { color: colors.contentOnBackgroundPrimary },
    checkbox: { marginTop: grid * 8 },
  })

/** Documents have changed since the client agreed to them. */
export const AgreementsModal = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const { handlePressOnTerms, handlePressOnRiskDisclosure } = useBrimvaleLinks()
  const { changedTermsVersion, changedRiskDisclosureVersion, agreements, setAgreements, handleConfirm } =
    useAgreements()
  const changed = [changedTermsVersion && terms, changedRiskDisclosureVersion && riskDisclosure]
  return (
    <Layout safeTop>
      <Content scrollable style={styles.content}>
        <Typography size={24} weight="semibold" lineHeight="small" align="center" style={styles.title}>
          Please review the following changes
        </Typography>
        <Typography size={14}>
          We’ve made some changes to our{' '}
          {changedTermsVersion && (
            <Typography size={14} accessibilityRole="link" onPress={handlePressOnTerms} style={styles.link}>
              {terms}
            </Typography>
          )}
          {changedTermsVersion && changedRiskDisclosureVersion && ' and '}
          {changedRiskDisclosureVersion && (
            <Typography
              size={14}
              accessibilityRole="link"
              onPress={handlePressOnRiskDisclosure}
              style={styles.link}
            >
              {riskDisclosure}
            </Typography>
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
