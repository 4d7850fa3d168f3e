/*
 * Shows the two risk statements of the second declaration page: capital can be lost, and tax rules
 * can change.
 */
import type { SectionProps } from '../Statements'
import { Statement, Statements } from '../Statements'

export const RiskSection = ({ style }: SectionProps) => (
  <Statements title="Risk Declarations" style={style}>
    <Statement>
      I understand that the value of investments can fall as well as rise, that I may get back less than I
      invested, and that my capital is at risk.
    </Statement>
    <Statement>I understand that tax rules can change.</Statement>
  </Statements>
)
