import { useDocumentCheck, useOnFidoIO } from '@/hooks'
import { AnalyticService, wait } from '@/services'
import { useCapture } from '../capture/useCapture'
import type { StepProps } from '../StepProps'

const faults = { face_detection: 'Face not detected' }

/** Milliseconds for which the tick of a passed check shows. */
const tickTime = 2000

const track = (event: string) => AnalyticService.trackEvent(event, { client_type: 'INDIVIDUAL' })

export const useUploadSelfie = ({ onSubmit, ...reports }: StepProps) => {
  const { sendLivePhotoIO } = useOnFidoIO()
  const { documentCheckState, processDocumentCheck, resetDocumentCheck } = useDocumentCheck()

  /** A check that has failed holds nobody up: the team looks at the photos. */
  const checkPhotos = async () => {
    track('document_uploaded')
    const verdict = await processDocumentCheck()
    if (verdict === 'unknown') return
    if (verdict === 'success') track('document_verified')
    await wait(verdict === 'success' ? tickTime : 0)
    resetDocumentCheck()
    onSubmit()
  }

  const capture = useCapture({
    type: 'selfie',
    side: 'front',
    faults,
    send: sendLivePhotoIO,
    onAccepted: checkPhotos,
    ...reports,
  })
  return { ...capture, documentCheckState }
}
