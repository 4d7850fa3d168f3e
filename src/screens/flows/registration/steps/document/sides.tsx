import type { StepProps } from '../StepProps'
import { UploadDocument } from './UploadDocument'

export const UploadDrivingLicenceFront = (props: StepProps) => (
  <UploadDocument
    {...props}
    documentType="driving_licence"
    documentSide="front"
    title={'Submit Driving licence\n (front)'}
    hint="Take a photo of the front of your license"
    label="Position the front of your document in the frame"
  />
)

export const UploadDrivingLicenceBack = (props: StepProps) => (
  <UploadDocument
    {...props}
    documentType="driving_licence"
    documentSide="back"
    title={'Submit Driving licence\n (back)'}
    hint="Take a photo of the back of your license"
    label="Position the back of your document in the frame"
  />
)

export const UploadPassport = (props: StepProps) => (
  <UploadDocument
    {...props}
    documentType="passport"
    documentSide="front"
    title="Submit passport photo page"
    hint="Take a photo of your passport photo page"
    label={'Position the photo page of your document\n in the frame'}
  />
)
