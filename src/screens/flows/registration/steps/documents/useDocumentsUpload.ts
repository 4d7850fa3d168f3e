import { useState } from 'react'
import { ContactApi, forgotten } from '@/api'
import { uploadPhoto, useAppStore, useIO } from '@/hooks'
import { getOwner } from '@/store'
import type { StepProps } from '../StepProps'
import { useValidityReport } from '../useValidityReport'

const fields = ['document_selfie', 'document_passport', 'document_bill'] as const

export type DocumentField = (typeof fields)[number]

type Status = 'uploading' | 'complete' | 'failed'

export const useDocumentsUpload = ({
  onValidationStatusChange,
}: Pick<StepProps, 'onValidationStatusChange'>) => {
  const { getState } = useAppStore()
  const { runIO } = useIO()
  const [ownerAtFirst] = useState(() => getOwner(getState()))
  const [statuses, setStatuses] = useState<Partial<Record<DocumentField, Status>>>({})

  const isDocumentPhotoUploaded = (field: DocumentField) =>
    statuses[field] ? statuses[field] === 'complete' : Boolean(ownerAtFirst?.[`${field}_filled`])
  const isValid = fields.every(isDocumentPhotoUploaded)
  useValidityReport(isValid, onValidationStatusChange)

  const uploadDocumentPhoto = async (field: DocumentField, uri: string) => {
    const owner = getOwner(getState())
    if (!owner) return
    const setStatus = (status: Status) => setStatuses((all) => ({ ...all, [field]: status }))
    setStatus('uploading')
    const { error } = await uploadPhoto(uri, (fileUri) =>
      runIO(() => ContactApi.uploadFile(owner.id, field, fileUri)),
    )
    if (error === forgotten) return
    setStatus(error ? 'failed' : 'complete')
  }

  return {
    uploadDocumentPhoto,
    isDocumentPhotoUploaded,
    isDocumentPhotoUploading: (field: DocumentField) => statuses[field] === 'uploading',
    isValid,
  }
}
