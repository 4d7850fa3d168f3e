import { useAppDispatch, useDocumentCheck, useOnFidoIO } from '@/hooks'
import { wait } from '@/services'
import { ContactActions } from '@/store'
import { useCapture } from '../capture/useCapture'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'

const faults = { face_detection: 'Face not detected' }

/** Milliseconds for which the tick of a passed check shows. */
const tickTime = 2000

export const useUploadSelfie = ({ onSubmit, ...reports }: StepProps) => {
  const dispatch = useAppDispatch()
  const { sendLivePhotoIO } = useOnFidoIO()
  const { documentCheckState, processDocumentCheck, resetDocumentCheck } = useDocumentCheck()

  /** The registration goes on after a failed check too: Brimvale's staff then look at the photos. */
  const checkPhotos = async () => {
    trackStep('document_uploaded')
    const verdict = await processDocumentCheck()
    if (verdict === 'unknown') return
    if (verdict === 'success') {
      dispatch(ContactActions.setDocumentsVerified())
      trackStep('document_verified')
    }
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
