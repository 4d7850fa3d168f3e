/*
 * States that the client decides without an adviser, and that the operator and the trustee give no
 * advice. The level 1 lines finish the sentence that ends in "including:", so they make no sense
 * apart from it.
 */
import { getEndpoints } from '@/services'
import type { SectionProps } from '../Statements'
import { Statement, Statements } from '../Statements'

/**
 * The operator's name is read from the endpoints during each render, while the trustee's is
 * written into the text, so a change of trustee means an edit here.
 */
export const FinancialAdviceSection = ({ style }: SectionProps) => (
  <Statements title="Financial Advice Declarations" style={style}>
    <Statement>
      No financial adviser is appointed on my plan, so I take full responsibility for my decisions and
      instructions, including:
    </Statement>
    <Statement level={1}>applying for the plan;</Statement>
    <Statement level={1}>how much to contribute, and when;</Statement>
    <Statement level={1}>
      judging that any transfer in is in my best interests, including any charges of the transferring scheme;
    </Statement>
    <Statement level={1}>how my fund is invested within the options of the plan;</Statement>
    <Statement level={1}>when I take benefits, how much, and in what form.</Statement>
    <Statement>
      I understand that {getEndpoints().pensionOperator} and Riro Trustees Limited give no financial,
      investment, tax, legal or other advice, and that their services do not extend to financial advice under
      the Financial Services and Markets Act 2000.
    </Statement>
    <Statement>
      The information given in this application and in any related documents is correct and complete.
    </Statement>
  </Statements>
)
