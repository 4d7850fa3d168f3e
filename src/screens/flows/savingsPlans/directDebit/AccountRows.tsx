import type { ClientBankAccount, Contact } from '@/api'
import { InfoRow } from '@/components'
import { getName } from '@/services'

interface AccountRowsProps {
  holder: Contact | null
  account: ClientBankAccount | null
}

/** Whose account the direct debit collects from. */
export const AccountRows = ({ holder, account }: AccountRowsProps) => (
  <>
    <InfoRow label="Account holder">{getName(holder)}</InfoRow>
    {account && (
      <>
        <InfoRow label="Sort code">{account.sort_code}</InfoRow>
        <InfoRow label="Account number">{account.account_number}</InfoRow>
      </>
    )}
  </>
)
