/*
 * Opens the ISA application with a short introduction, a link to the FAQs and the client's own
 * details. It touches no form values. `onSupport` goes straight on to `ClientDetails`, whose
 * "email us" link calls it, while the FAQ link gets its handler from `useBrimvaleLinks`.
 */
import { useBrimvaleLinks } from '@/sheets'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'
import { Statements } from '../../declarations/Statements'
import { ClientDetails } from '../form/ClientDetails'

export const ClientInfoSection = ({ onSupport }: { onSupport: () => void }) => {
  const { handlePressOnISATransfers } = useBrimvaleLinks()
  return (
    <Statements title="Application to transfer existing ISA to Brimvale">
      <Typography size={14}>
        Transferring your ISA to Brimvale is simple. Fill out this form and we’ll handle the process with your
        existing provider on your behalf.
      </Typography>
      <Typography size={14}>
        Transfers don’t affect your ISA allowance and we won’t charge you for this process. Read our{' '}
        <TextLink onPress={handlePressOnISATransfers}>ISA transfer FAQs</TextLink>.
      </Typography>
      <ClientDetails onSupport={onSupport} />
    </Statements>
  )
}
