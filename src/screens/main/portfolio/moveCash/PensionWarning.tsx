/*
 * Fixed text on tax relief, the annual limit and access to the money. The box that the client
 * ticks stands in the screen's footer, and its label speaks of "the above warning", so the two
 * must show together.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Heading, Notice } from '@/ui'

const styles = StyleSheet.create({ title: { marginVertical: Metrics.grid * 6 } })

/** Stands between the form and a move that can't be taken back before retirement. */
export const PensionWarning = () => (
  <>
    <Heading align="center" style={styles.title}>
      {'You are moving cash\nto Pension portfolio'}
    </Heading>
    <Notice
      icon="info"
      size={14}
      text="This transfer will be considered a Net Contribution and we’ll claim 20% basic rate relief for you from HMRC."
    />
    <Notice
      icon="info"
      size={14}
      text="All contributions to your SIPP, together with contributions to any other pensions you may have count towards your Annual Limit. You will typically not be able to access these funds until retirement."
    />
  </>
)
