/*
 * Introduces the client's details on the pension form with advice on filling it in, including a
 * separate form for each plan. `onSupport` is merely passed on to `ClientDetails`, so the parent
 * decides what asking for support does.
 */
import { Typography } from '@/theme'
import { Statements } from '../../declarations/Statements'
import { ClientDetails } from '../form/ClientDetails'

export const ClientInfoSection = ({ onSupport }: { onSupport: () => void }) => (
  <Statements title="Pension details">
    <Typography size={14}>
      Please enter all the details of your existing pension on this form. If any information is missing, or
      you have questions about the form, please contact our Customer Support Team, who will help you through
      the process.
    </Typography>
    <Typography size={14}>
      If you have more than one pension plan to transfer into the Brimvale Pension Plan, please complete a
      separate form for each.
    </Typography>
    <ClientDetails onSupport={onSupport} />
  </Statements>
)
