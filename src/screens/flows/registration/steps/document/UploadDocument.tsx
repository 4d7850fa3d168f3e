import type { CaptureTexts } from '../capture/CapturePage'
import { CapturePage } from '../capture/CapturePage'
import { DrivingLicenceOverlay, PassportOverlay } from '../capture/overlays'
import type { DocumentSide } from './useUploadDocument'
import { useUploadDocument } from './useUploadDocument'

/** One side of one document. */
export const UploadDocument = ({ title, hint, label, ...side }: DocumentSide & CaptureTexts) => {
  const capture = useUploadDocument(side)
  return (
    <CapturePage
      capture={capture}
      title={title}
      hint={hint}
      label={label}
      reviewTitle="Check your image"
      advice="Make sure your details are clear and unobstructed"
      isCloseUp
      Overlay={side.documentType === 'passport' ? PassportOverlay : DrivingLicenceOverlay}
    />
  )
}
