/*
 * Lists the client's duties to keep the details up to date, to report pension events and to prove
 * identity. It is plain text with no links or state.
 */
import type { SectionProps } from '../Statements'
import { Statement, Statements } from '../Statements'

/**
 * The style comes from the screen, which uses it to set the space above the section. The 90 days
 * here concern flexible access to benefits; the general section has a separate period of 30 days
 * for changed details.
 */
export const InformationSection = ({ style }: SectionProps) => (
  <Statements title="Information Declaration" style={style}>
    <Statement>I understand that the plan relies on communications through the Brimvale App.</Statement>
    <Statement>
      I will keep and regularly check the email address that I have given, and tell Brimvale at once if it
      changes.
    </Statement>
    <Statement>I will tell Brimvale of any change in the details of this declaration.</Statement>
    <Statement>
      I will tell Brimvale within 90 days of flexibly accessing any pension benefits, and understand that I am
      subject to the Money Purchase Annual Allowance from then on.
    </Statement>
    <Statement>
      I am responsible for providing evidence of any Lifetime Allowance protection or enhancement, will tell
      Brimvale if one is lost or revoked, and allow the details to be verified with HMRC.
    </Statement>
    <Statement>
      I agree to checks of my identity and residence. If they are unsatisfactory, I will provide acceptable
      proof before my application can be accepted.
    </Statement>
  </Statements>
)
