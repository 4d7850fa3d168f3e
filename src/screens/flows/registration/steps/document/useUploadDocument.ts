import { useOnFidoIO } from '@/hooks'
import { useCapture } from '../capture/useCapture'
import type { IdentityDocumentType } from '../documentType/useChooseDocumentType'
import type { StepProps } from '../StepProps'

export interface DocumentSide extends StepProps {
  documentType: IdentityDocumentType
  documentSide: 'front' | 'back'
}

const faults = {
  detect_blur: 'Blurry photo detected',
  detect_cutoff: 'Cut-off image detected',
  document_detection: 'Document not detected',
  detect_glare: 'Glare detected',
}

export const useUploadDocument = ({
  documentType: type,
  documentSide: side,
  onSubmit,
  ...reports
}: DocumentSide) => {
  const { sendDocumentIO } = useOnFidoIO()
  return useCapture({
    type,
    side,
    faults,
    send: (token, fileUri) => sendDocumentIO(token, { type, side, fileUri }),
    onAccepted: onSubmit,
    ...reports,
  })
}
