import { useEffect, useState } from 'react'
import type { ClientBankAccount, IOResult } from '@/api'
import { attemptCall, BankAccountsApi, getAPIError } from '@/api'
import { uploadPhoto } from '@/hooks'
import { session } from '@/services'

export interface StatementUpload {
  account?: ClientBankAccount | null
  /** After each upload that was accepted. */
  onUploaded?: () => void
  /** Whether the platform has a statement: told at the start, and at each change. */
  onValidationStatusChange?: (isValid: boolean) => void
}

type Status = 'unknown' | 'uploading' | 'complete' | 'failed'

/** Shows no toast for a failure, as the form itself marks it. */
const send = async (id: number, uri: string): Promise<IOResult<true>> => {
  const response = await attemptCall(() => BankAccountsApi.uploadFile(id, uri))
  return response.ok ? { result: true } : { error: getAPIError(response) }
}

export const useUploadBankStatementForm = ({
  account,
  onUploaded,
  onValidationStatusChange,
}: StatementUpload) => {
  const [status, setStatus] = useState<Status>(account?.bank_statement_filled ? 'complete' : 'unknown')
  const isUploaded = status === 'complete'

  useEffect(() => {
    onValidationStatusChange?.(isUploaded)
  }, [isUploaded])

  const uploadStatement = async (uri: string, isPhoto = false) => {
    if (!account) return
    const isSignedOut = session.watch()
    setStatus('uploading')
    const { error } = isPhoto
      ? await uploadPhoto(uri, (fileUri) => send(account.id, fileUri), { showError: false })
      : await send(account.id, uri)
    if (isSignedOut()) return
    setStatus(error ? 'failed' : 'complete')
    if (!error) onUploaded?.()
  }

  return { isUploaded, isUploading: status === 'uploading', isFailed: status === 'failed', uploadStatement }
}
