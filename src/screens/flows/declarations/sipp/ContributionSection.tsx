/*
 * Lists what the client declares about contributions and tax relief. The levels carry the logic of
 * the text: level 1 holds the conditions that complete the opening statement, and level 2 the
 * alternatives of the condition right above, so moving a line or changing its level alters what is
 * being declared. Terms of tax law have a PensionExplanation beside them.
 */
import type { SectionProps } from '../Statements'
import { Statement, Statements } from '../Statements'
import { PensionExplanation } from './PensionExplanation'

/**
 * The limit is the higher of two amounts: with earnings of £2,000 the basic amount of £3,600
 * applies, with £30,000 the earnings do. The notice runs to the later of two dates: for an event
 * on 20 March, 30 days end on 19 April, which is after 5 April.
 */
export const ContributionSection = ({ style }: SectionProps) => (
  <Statements title="Contribution Declarations" style={style}>
    <Statement>
      I understand that contributions that are not eligible for UK pension relief at source cannot be paid
      into the plan. Where I seek relief, I declare that:
    </Statement>
    <Statement level={1}>
      I am a relevant UK individual
      <PensionExplanation of="individual" />
    </Statement>
    <Statement level={1}>
      The total of the contributions
      <PensionExplanation of="contributions" /> paid to this and any other registered pension scheme, on which
      I am entitled to relief under section 188 of the Finance Act 2004, will not exceed, in any tax year, the
      higher of:
    </Statement>
    <Statement level={2} isNumbered>
      1. The basic amount in that tax year
      <PensionExplanation of="basicAmount" />, or
    </Statement>
    <Statement level={2} isNumbered>
      2. My relevant UK earnings in that tax year
      <PensionExplanation of="earnings" />
    </Statement>
    <Statement level={1}>This declaration is correct to the best of my knowledge and belief.</Statement>
    <Statement level={1}>
      I will give Brimvale notice of any event that ends my entitlement to relief under section 188 of the
      Finance Act 2004 (for example, if I cease to be a relevant UK individual) by the later of:
    </Statement>
    <Statement level={2}>5th April in the year of assessment in which the event occurs, and</Statement>
    <Statement level={2}>the date 30 days after the event.</Statement>
    <Statement>
      I understand that any Enhanced or Fixed Lifetime Allowance protection is lost if a contribution is made
      to this or any other pension plan, and that this is my responsibility.
    </Statement>
  </Statements>
)
