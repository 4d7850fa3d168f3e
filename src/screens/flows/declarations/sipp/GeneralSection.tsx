/*
 * Holds the general part of the pension declaration, from the application for membership to the
 * payment of death benefits. Three of its statements name the documents that form the contract,
 * and each has a link to its document, so that the client can read it before ticking the box in
 * the footer. The handlers of those links come from a shared hook, and the operator's name from
 * the endpoints.
 */
import { getEndpoints } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { TextLink } from '@/ui'
import type { SectionProps } from '../Statements'
import { Statement, Statements } from '../Statements'

export const GeneralSection = ({ style }: SectionProps) => {
  // Each handler belongs to one link below. The first three open the documents of the contract, so
  // a handler must stay with the title that it stands under.
  const {
    handleSIPPKeyFeaturesDocument,
    handlePreRetirementIllustration,
    handleTermsAndConditions,
    handleIrs,
  } = useBrimvaleLinks()
  // The host serves only as the visible text of the tax authority link; the press itself goes to
  // handleIrs. The operator's name is used in two statements, on unauthorised payments and on
  // death benefits, and both follow the same value.
  const { pages, pensionOperator } = getEndpoints()
  return (
    <Statements title="General SIPP Declaration" style={style}>
      <Statement>I apply to become a member of the Brimvale Pension Plan.</Statement>
      <Statement>
        I acknowledge that I have had the chance to read these documents, which together form my contract:
      </Statement>
      <Statement level={1}>
        Brimvale <TextLink onPress={handleSIPPKeyFeaturesDocument}>SIPP Key Features Document</TextLink>
        {';'}
      </Statement>
      <Statement level={1}>
        Brimvale{' '}
        <TextLink onPress={handlePreRetirementIllustration}>SIPP Pre-Retirement Illustration</TextLink>
        {';'}
      </Statement>
      <Statement level={1}>
        Brimvale <TextLink onPress={handleTermsAndConditions}>SIPP Terms & Conditions</TextLink>.
      </Statement>
      <Statement>
        I am not a US Person as defined by the US Internal Revenue Service (see{' '}
        <TextLink onPress={handleIrs}>{pages.hosts.irs}</TextLink>).
      </Statement>
      <Statement>
        The information given in this application and in any related documents is correct and complete.
      </Statement>
      <Statement>
        I accept full liability for any claim, loss or expense that incorrect information causes Riro Trustees
        Limited.
      </Statement>
      <Statement>I will tell Brimvale of any change in these details within 30 days.</Statement>
      <Statement>
        I understand that under the Terms and Conditions I may only receive money from the plan as an
        ‘Authorised Payment’.
      </Statement>
      <Statement>
        If an unauthorised payment is made, {pensionOperator} may deduct from my funds any scheme sanction
        charge or other charge that HMRC levies on it, and I will pay any shortfall.
      </Statement>
      <Statement>I will not seek to withdraw funds other than under the Rules of the Scheme.</Statement>
      <Statement>
        I understand that death benefits are paid by Riro Trustees Limited to beneficiaries chosen at the
        discretion of {pensionOperator}, which takes my Expression of Wishes into account without being bound
        by it.
      </Statement>
    </Statements>
  )
}
