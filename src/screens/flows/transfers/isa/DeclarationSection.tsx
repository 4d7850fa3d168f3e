/*
 * Sets out what the client agrees to before sending: first what they understand about the
 * transfer, then what they authorise. It takes no props and reads no form values, so the wording
 * is the same for a full or a partial transfer and for any provider or portfolio. The agreement
 * itself is given in `ConfirmCheckbox`, whose text speaks of "the above", so this section has to
 * stay before it on the page. The date near the end is only displayed; nothing here writes it to
 * the form.
 */
import { Typography } from '@/theme'
import { Statement, Statements } from '../../declarations/Statements'
import { SignDate } from '../form/SignDate'

/**
 * The fragment adds no view of its own, so both blocks lie directly in the column of `FormPage`
 * and are spaced by its gap like the other sections.
 */
export const DeclarationSection = () => (
  <>
    <Statements title="Confirm your ISA transfer">
      <Typography size={14}>
        Before you submit your ISA transfer request, please read the following carefully and confirm you
        understand and agree.
      </Typography>
      <Typography size={14}>
        I want to transfer the funds subscribed to my existing ISA to my Brimvale Stocks & Shares ISA, based
        on the details I have given.
      </Typography>
      <Typography size={14} weight="semibold">
        I understand:
      </Typography>
      <Statement>My current provider may charge fees for transferring.</Statement>
      <Statement>My money may be uninvested for a period during the transfer.</Statement>
      <Statement>
        Brimvale supports only the ETFs available on its platform. Any other investments, or ETFs that
        Brimvale does not offer, will be sold by my current provider, and the money will be sent to Brimvale
        and invested in my chosen portfolio.
      </Statement>
      <Statement>
        This may cause a temporary loss of market exposure and affect the value of my investments.
      </Statement>
      <Typography size={14}>
        I have received, read and agreed to Brimvale (UK) Limited’s Terms and Conditions, including the
        Additional Terms for Stocks & Shares ISAs.
      </Typography>
    </Statements>
    <Statements title="What you’re authorising">
      <Typography size={14} weight="semibold">
        By confirming this transfer, I authorise:
      </Typography>
      <Statement>
        Brimvale to hold and manage my ISA investments, cash, interest, dividends and any other proceeds.
      </Statement>
      <Statement>Brimvale to make tax relief claims on my behalf for my ISA investments.</Statement>
      <Statement>
        My existing ISA provider to sell investments where needed and send the cash proceeds to Brimvale.
      </Statement>
      <Statement>
        Brimvale to contact my current ISA provider to complete the transfer, and to share relevant
        information in line with the Data Protection Act 2018.
      </Statement>
      <SignDate />
      <Typography size={14}>This ISA transfer form will be submitted electronically.</Typography>
    </Statements>
  </>
)
