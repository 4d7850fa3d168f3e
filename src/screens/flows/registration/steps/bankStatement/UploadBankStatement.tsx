/*
 * Asks for a statement of the nominated account through a shared form, and passes the callbacks of
 * the wizard straight on to it. The form is keyed by the account's id and numbers, so a change to
 * one of them mounts a fresh form.
 */
import { UploadBankStatementForm } from '@/components'
import { useAppSelector } from '@/hooks'
import { getNominatedAccount } from '@/store'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'

const trackUpload = () => trackStep('nominated_bank_statement_uploaded')

export const UploadBankStatement = ({ onSubmit, onValidationStatusChange }: StepProps) => {
  const account = useAppSelector(getNominatedAccount)
  return (
    <UploadBankStatementForm
      // Other numbers need another statement, although the account keeps its id.
      key={`${account?.id} ${account?.sort_code} ${account?.account_number}`}
      title="We need help verifying your bank account details"
      account={account}
      onSubmit={onSubmit}
      onValidationStatusChange={onValidationStatusChange}
      onUploaded={trackUpload}
    />
  )
}
