/*
 * Draws the selfie step: a capture page for the front camera, and beside it the view of the
 * identity check that follows an accepted photo.
 */
import { DocumentIdentityCheck } from '@/components'
import { CameraType } from '@/device'
import { CapturePage } from '../capture/CapturePage'
import { SelfieOverlay } from '../capture/overlays'
import type { StepProps } from '../StepProps'
import { useUploadSelfie } from './useUploadSelfie'

const titles = { checking: 'Verifying identity', success: 'Identity has been verified' }

export const UploadSelfie = (props: StepProps) => {
  // The check's state goes to its own view and the rest to the page, whose advice gives way to a
  // detection error.
  const { documentCheckState, ...capture } = useUploadSelfie(props)
  return (
    <>
      <CapturePage
        capture={capture}
        title="Selfie"
        hint="Take a selfie showing your face"
        label="Keep your face within the oval"
        reviewTitle="Check your selfie"
        advice={capture.detectionErrorMessage ? undefined : 'Make sure your entire face is visible'}
        camera={CameraType.front}
        Overlay={SelfieOverlay}
      />
      <DocumentIdentityCheck status={documentCheckState} titles={titles} />
    </>
  )
}
