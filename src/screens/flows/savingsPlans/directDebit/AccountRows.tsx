import type { ClientBankAccount, Contact } from '@/api'
import { InfoRow } from '@/components'

interface AccountRowsProps {
  holder: Contact | null
  account: ClientBankAccount | null
}

/** Whose account the direct debit collects from. */
export const AccountRows = ({ holder, account }: AccountRowsProps) => (
  <>
    <InfoRow label="Account holder">
      {[holder?.first_name, holder?.last_name].filter(Boolean).join(' ')}
    </InfoRow>
    {account && (
      <>
        <InfoRow label="Sort code">{account.sort_code}</InfoRow>
        <InfoRow label="Account number">{account.account_number}</InfoRow>
      </>
    )}
  </>
)
