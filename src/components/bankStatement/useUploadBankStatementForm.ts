/*
 * Sends a statement for one account and tracks how the upload goes. The file goes out through
 * runIO, which also gets the store update that marks the account; the outcome then sets the status
 * and, on success, calls onUploaded.
 */
import { useEffect, useState } from 'react'
import type { ClientBankAccount } from '@/api'
import { BankAccountsApi, forgotten } from '@/api'
import { uploadPhoto, useAppStore, useIO } from '@/hooks'
import { BankAccountActions, getBankAccount } from '@/store'

export interface StatementUpload {
  account?: ClientBankAccount | null
  /** After each upload that was accepted. */
  onUploaded?: () => void
  /** Whether the platform has a statement: told at the start, and at each change. */
  onValidationStatusChange?: (isValid: boolean) => void
}

type Status = 'unknown' | 'uploading' | 'complete' | 'failed'

export const useUploadBankStatementForm = ({
  account,
  onUploaded,
  onValidationStatusChange,
}: StatementUpload) => {
  const [status, setStatus] = useState<Status>(account?.bank_statement_filled ? 'complete' : 'unknown')
  const { getState } = useAppStore()
  const { runIO } = useIO()
  const isUploaded = status === 'complete'

  // Depends on the flag alone, so a new callback from the parent causes no repeated report, and
  // neither does a step from unknown to uploading.
  useEffect(() => {
    onValidationStatusChange?.(isUploaded)
  }, [isUploaded])

  const uploadStatement = async (uri: string, isPhoto = false) => {
    if (!account) return
    // Kept, so that it isn't asked for again when the page is opened anew.
    const keepStatement = () => {
      // Read from the store at this point, not from the prop, so that newer fields of the account
      // aren't overwritten.
      const held = getBankAccount(getState(), account.id)
      return held
        ? BankAccountActions.setBankAccount({ account: { ...held, bank_statement_filled: true } })
        : []
    }
    const send = (fileUri: string) =>
      runIO(() => BankAccountsApi.uploadFile(account.id, fileUri), { store: keepStatement })
    setStatus('uploading')
    const { error } = await (isPhoto ? uploadPhoto(uri, send) : send(uri))
    // A forgotten call changes no status and calls nobody back.
    if (error === forgotten) return
    setStatus(error ? 'failed' : 'complete')
    if (!error) onUploaded?.()
  }

  return { isUploaded, isUploading: status === 'uploading', isFailed: status === 'failed', uploadStatement }
}
