/*
 * Sets out what the client acknowledges before a pension transfer: that the operator gave no
 * advice, that the two pensions have been compared, and that benefits or protection may be lost.
 * It is display only, with no props and no state, and the consent to it is given in
 * `ConfirmCheckbox`.
 */
import { getEndpoints } from '@/services'
import { Typography } from '@/theme'
import { Statement, Statements } from '../../declarations/Statements'

export const DisclaimerSection = () => {
  const operator = getEndpoints().pensionOperator
  return (
    <Statements title="Disclaimer">
      <Typography size={14}>
        I am aware that {operator} is being asked to transfer benefits from my existing scheme to the Brimvale
        Personal Pension.
      </Typography>
      <Typography size={14}>Please read the disclaimer below carefully.</Typography>
      <Statement>
        I have neither sought nor been given pension transfer advice or information by {operator} or any of
        its employees.
      </Statement>
      <Statement>
        I have compared the benefits of the Brimvale Personal Pension with those of the pension that I am
        transferring.
      </Statement>
      <Statement>
        I am aware that some benefits of my existing scheme may not be available in the Brimvale Personal
        Pension.
      </Statement>
      <Statement>
        I understand that, where I have taken out protection, a contribution or a transfer to the Brimvale
        Personal Pension could negate it.
      </Statement>
      <Statement>
        I understand that the Brimvale Personal Pension does not meet the stakeholder criteria, such as
        charges limited to 1.5% a year for the first ten years and 1.0% a year after that.
      </Statement>
    </Statements>
  )
}
