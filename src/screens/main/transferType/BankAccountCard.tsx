import type { ClientBankAccount } from '@/api'
import { BankAccountDetails, BankAccountStatus } from '@/components'
import { needsStatement } from '@/store'
import { useTheme } from '@/theme'
import { Card, SpokenTypography } from '@/ui'

interface BankAccountCardProps {
  account: ClientBankAccount
  error?: string
  onPress: () => unknown
  onUpload: () => unknown
}

/** A linked account to pay from. One that awaits approval asks for its statement, and then takes no press. */
export const BankAccountCard = ({ account, error, onPress, onUpload }: BankAccountCardProps) => {
  const { statusError } = useTheme().theme.colors
  const isAwaiting = account.state === 'AWAITING_APPROVAL'
  const isStatementDue = needsStatement(account)
  return (
    <Card
      disabled={isAwaiting && !isStatementDue}
      onPress={isStatementDue ? onUpload : onPress}
      testID={`bank-account-${account.id}`}
    >
      <BankAccountDetails account={account}>
        {isAwaiting && <BankAccountStatus status="awaiting" />}
        {isStatementDue && <BankAccountStatus status="needsStatement" />}
        {error ? (
          <SpokenTypography role="alert" size={14} style={{ color: statusError }}>
            {error}
          </SpokenTypography>
        ) : null}
      </BankAccountDetails>
    </Card>
  )
}
