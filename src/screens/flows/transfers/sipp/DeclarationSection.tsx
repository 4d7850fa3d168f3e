/*
 * Lists what the client declares in a pension transfer, from the authority to move the funds to
 * the responsibility for tax charges. The wording is fixed except for the pension operator's name,
 * which is read on each render and put into the statements that mention it. Nothing here records
 * consent: the checkbox in `ConfirmCheckbox` covers this text and the disclaimer together, and
 * keeps the answer in the form.
 */
import { getEndpoints } from '@/services'
import { Heading } from '@/ui'
import { Statement, Statements } from '../../declarations/Statements'

/**
 * Some statements look alike but differ in substance. Two accept claims, losses and expenses, one
 * towards the personal pension and the other towards the operator, each together with the
 * transferring scheme. Two others separate a payment of all the funds from a payment of a part.
 * Merging either pair would change what the client agrees to.
 */
export const DeclarationSection = () => {
  // Read from the same setting as in `DisclaimerSection`, so both texts name the same operator.
  const operator = getEndpoints().pensionOperator
  return (
    <Statements title="Declaration">
      <Heading size={18}>To the transferring scheme</Heading>
      <Statement>
        I authorise and instruct the transferring scheme, named in the “Transferring Scheme Information”
        section, to transfer the funds directly to the Brimvale Personal Pension.
      </Statement>
      <Statement>
        I authorise the transferring scheme to release all necessary information to Brimvale and {operator}.
      </Statement>
      <Statement>
        I confirm that I have read all the information given to me by the transferring scheme, named in the
        “Transferring Scheme Details” section.
      </Statement>
      <Statement>
        I accept that {operator} and the transferring scheme may verify my identity and residential address,
        and may use credit reference agencies and ask me for documents to do so.
      </Statement>
      <Statement>
        I accept that until this application is accepted and complete, the responsibility of {operator} is
        limited to returning the payments to the transferring scheme.
      </Statement>
      <Statement>
        I accept responsibility for any losses and expenses resulting from untrue, misleading or inaccurate
        information that I, or someone on my behalf, gave knowingly or carelessly.
      </Statement>
      <Statement>
        I accept that a payment of all the funds ends any entitlement to benefits from the transferring
        scheme.
      </Statement>
      <Statement>
        I accept that a payment of part of the fund ends my entitlement to benefits from that part.
      </Statement>
      <Statement>
        I accept responsibility for any claims, losses and expenses of the Brimvale Personal Pension and the
        transferring scheme caused by incorrect information in this application, or by my failure to comply
        with it.
      </Statement>
      <Statement>
        I confirm that any tax-free cash that I have already taken, together with the benefits that I am now
        taking, is below my personal Lump Sum Allowance and Lump Sum and Death Benefit Allowance.
      </Statement>
      <Statement>
        I accept sole responsibility for any additional tax charges or penalties caused by incorrect
        information in this application, or by my failure to comply with it.
      </Statement>
      <Statement>
        I accept responsibility for any claims, losses and expenses of {operator} and the transferring scheme
        caused by incorrect information in this application, or by my failure to comply with it.
      </Statement>
    </Statements>
  )
}
